import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

import ts from 'typescript';

import { matching } from './textProblems.ts';
import { textReads } from './textReads.ts';

/** What a file has to do with the texts. */
export interface Module {
  /** The files that are loaded together with this one. */
  imports: readonly string[];
  /** The files that it loads later. */
  lazyImports: readonly string[];
  /** For each place that names a text, the keys that it can mean. */
  reads: readonly (readonly string[])[];
  /** The groups of texts that it registers, such as `screens.claims`. */
  registers: readonly string[];
}

const source = resolve('src');
const translations = join(source, 'resources/translations');

const endings = ['', '.web', '.ios', '.android'].flatMap((platform) => [`${platform}.ts`, `${platform}.tsx`]);

/** All files that an import can mean, since each platform may have its own. */
function filesOf(name: string, importer: string): readonly string[] {
  const isOurs = /^@(app|core|features|platform|resources|ui)\//.test(name);
  if (!isOurs && !name.startsWith('.')) return [];
  const path = isOurs ? join(source, name.slice(1)) : resolve(dirname(importer), name);
  return ['', '/index'].flatMap((index) => endings.map((ending) => path + index + ending)).filter(existsSync);
}

const parse = (path: string) =>
  ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true);

/** The groups in a file of texts: the first names of its tree, in the place that its path tells. */
function groupsIn(path: string): readonly string[] {
  const place = relative(translations, path).split(/[/.]/)[0];
  const groups: string[] = [];
  const visit = (node: ts.Node): void => {
    if (!ts.isSatisfiesExpression(node)) return ts.forEachChild(node, visit);
    const { properties } = node.expression as ts.ObjectLiteralExpression;
    groups.push(...properties.map((property) => `${place}.${property.name?.getText()}`));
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
  const lazyImports: string[] = [];
  let registers = false;
  const visit = (node: ts.Node): void => {
    if (ts.isImportDeclaration(node) || ts.isExportDeclaration(node)) {
      const name = node.moduleSpecifier;
      const isType = ts.isImportDeclaration(node) ? isErased(node.importClause) : node.isTypeOnly;
      if (name && ts.isStringLiteral(name) && !isType) imports.push(...filesOf(name.text, path));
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
    lazyImports,
    // A key whose beginning only the running program knows can mean too much.
    reads: textReads(file)
      .filter(({ pattern }) => pattern[0] !== '')
      .map(({ pattern }) => matching(pattern, true)),
    registers: registers ? imports.filter(isText).flatMap(groupsIn) : [],
  };
}
