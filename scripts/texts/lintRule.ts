import type { Rule } from 'eslint';
import type ts from 'typescript';

import { problemOf } from './textProblems.ts';
import { textReads } from './textReads.ts';

/** Reports unknown translation keys and missing interpolation values. */
export const knownTexts: Rule.RuleModule = {
  meta: { type: 'problem', schema: [] },
  create: (context) => ({
    Program(program) {
      const { sourceCode } = context;
      const file: ts.SourceFile = sourceCode.parserServices.esTreeNodeToTSNodeMap.get(program);
      for (const read of textReads(file)) {
        const message = problemOf(read);
        const [start, end] = [read.start, read.end].map((index) => sourceCode.getLocFromIndex(index));
        if (message) context.report({ loc: { start, end }, message });
      }
    },
  }),
};
