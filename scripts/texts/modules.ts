import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

import ts from 'typescript';

import { matching } from './textProblems.ts';
import { textReads } from './textReads.ts';

/** A file's imports and its use of translations. */
export interface Module {
  /** Statically imported files. */
  imports: readonly string[];
  /** Those of them that are imported without bindings, as in `import './texts'`. */
  sideEffects: readonly string[];
  /** Dynamically imported files. */
  lazyImports: readonly string[];
  /** For each use of a translation key, the keys that it can resolve to. */
  reads: readonly (readonly string[])[];
  /** The translation groups that it registers, such as `screens.claims`. */
  registers: readonly string[];
}

const source = resolve('src');
const translations = join(source, 'resources/translations');

const extensions = ['', '.web', '.ios', '.android'].flatMap((platform) => [
  `${platform}.ts`,
  `${platform}.tsx`,
]);

/** All files that an import can resolve to, including platform-specific variants. */
function filesOf(name: string, importer: string): readonly string[] {
  const isAlias = /^@(app|core|features|platform|resources|ui)\//.test(name);
  if (!isAlias && !name.startsWith('.')) return [];
  const path = isAlias ? join(source, name.slice(1)) : resolve(dirname(importer), name);
  return ['', '/index']
    .flatMap((index) => extensions.map((extension) => path + index + extension))
    .filter(existsSync);
}

const parse = (path: string) =>
  ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true);

/** The groups in a translation file: its top-level keys, prefixed with the namespace from its path. */
function groupsIn(path: string): readonly string[] {
  const namespace = relative(translations, path).split(/[\\/.]/)[0];
  const groups: string[] = [];
  const visit = (node: ts.Node): void => {
    if (!ts.isSatisfiesExpression(node)) return ts.forEachChild(node, visit);
    const { properties } = node.expression as ts.ObjectLiteralExpression;
    groups.push(...properties.map((property) => `${namespace}.${property.name?.getText()}`));
  };
  visit(parse(path));
  return groups;
}

const isErased = (clause: ts.ImportClause | undefined): boolean => {
  const names = clause?.namedBindings;
  if (clause?.isTypeOnly) return true;
  return !!names && ts.isNamedImports(names) && names.elements.every(({ isTypeOnly }) => isTypeOnly);
};

export function readModule(path: string): Module {
  const file = parse(path);
  const imports: string[] = [];
  const sideEffects: string[] = [];
  const lazyImports: string[] = [];
  let registers = false;
  const visit = (node: ts.Node): void => {
    if (ts.isImportDeclaration(node) || ts.isExportDeclaration(node)) {
      const name = node.moduleSpecifier;
      const isType = ts.isImportDeclaration(node) ? isErased(node.importClause) : node.isTypeOnly;
      if (name && ts.isStringLiteral(name) && !isType) {
        const files = filesOf(name.text, path);
        imports.push(...files);
        if (ts.isImportDeclaration(node) && !node.importClause) sideEffects.push(...files);
      }
    } else if (ts.isCallExpression(node)) {
      const [name] = node.arguments;
      const isImport = node.expression.kind === ts.SyntaxKind.ImportKeyword;
      if (isImport && ts.isStringLiteral(name)) lazyImports.push(...filesOf(name.text, path));
      if (ts.isIdentifier(node.expression) && node.expression.text === 'registerTexts') registers = true;
    }
    ts.forEachChild(node, visit);
  };
  visit(file);
  const isText = (imported: string) => imported.startsWith(translations);
  return {
    imports: imports.filter((imported) => !isText(imported)),
    sideEffects,
    lazyImports,
    // Skip keys with a dynamic prefix: they match too many translations.
    reads: textReads(file)
      .filter(({ pattern }) => pattern[0] !== '')
      .map(({ pattern }) => matching(pattern, true)),
    registers: registers ? imports.filter(isText).flatMap(groupsIn) : [],
  };
}
