import { dirname, relative, resolve } from 'node:path';

import type { Rule } from 'eslint';

/** A layer may import the layers after it. */
const layers = ['app', 'features', 'ui', 'core', 'platform', 'resources'];

/** The modules that a feature offers to other features and to the app. */
const offered = /\/(public|store|sagas|routes|entries)$/;

const isTestCode = (path: string) =>
  /^(testing|\.\.\/sandbox)\/|\.test\.tsx?$|(\/fake|Fixtures?)(\.tsx?)?$/.test(path);

/** Why `importer` may not import `target`, if it may not. Both paths are relative to `src`. */
export function importProblem(importer: string, target: string): string | undefined {
  if (isTestCode(importer)) return undefined;
  if (isTestCode(target)) return 'Production code must not import test code.';

  const [fromLayer, fromFeature] = importer.split('/');
  const [toLayer, toFeature] = target.split('/');
  if (layers.includes(toLayer) && layers.indexOf(toLayer) < layers.indexOf(fromLayer)) {
    return `Imports point one way: ${layers.join(' → ')}.`;
  }
  const isOwnFeature = fromLayer === 'features' && fromFeature === toFeature;
  if (toLayer === 'features' && !isOwnFeature && !offered.test(target)) {
    return "Import another feature's public, store, sagas, routes or entries module, or move the shared code down.";
  }
  return undefined;
}

const source = resolve('src');

function targetOf(specifier: string, importer: string): string | undefined {
  if (specifier.startsWith('.')) return relative(source, resolve(dirname(importer), specifier));
  if (specifier.startsWith('@sandbox/')) return `../${specifier.slice(1)}`;
  return [...layers, 'testing'].some((layer) => specifier.startsWith(`@${layer}/`))
    ? specifier.slice(1)
    : undefined;
}

interface ImportNode {
  source?: { value?: unknown } | null;
  importKind?: string;
  exportKind?: string;
  specifiers?: { importKind?: string }[];
}

const isTypeOnly = ({ importKind, exportKind, specifiers = [] }: ImportNode) =>
  (importKind ?? exportKind) === 'type' ||
  (specifiers.length > 0 && specifiers.every((specifier) => specifier.importKind === 'type'));

/** ESLint rule for the layering. Type-only imports are erased, so they may point anywhere. */
export const boundaries: Rule.RuleModule = {
  create(context) {
    const check = (node: Rule.Node) => {
      const specifier = (node as ImportNode).source?.value;
      if (typeof specifier !== 'string' || isTypeOnly(node as ImportNode)) return;
      const target = targetOf(specifier, context.filename);
      const toPosix = (path: string) => path.replaceAll('\\', '/');
      const message = target && importProblem(toPosix(relative(source, context.filename)), toPosix(target));
      if (message) context.report({ node, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};
