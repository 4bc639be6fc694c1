import ts from 'typescript';

import { allTexts } from '../../src/resources/translations/tables.ts';

import { constantsIn, type KeyPattern, patternsOf } from './keyPatterns.ts';

/** The options passed with a translation key. */
export interface Options {
  /** Option values by name; `undefined` unless the value is a string literal. */
  values: Map<string, string | undefined>;
  /** Whether there may be more values than are statically known, e.g. from a spread. */
  open: boolean;
  hasDefault: boolean;
}

export interface TextRead {
  pattern: KeyPattern;
  start: number;
  end: number;
  /** Undefined for a key outside a call, e.g. in a table of labels. */
  options?: Options;
}

const beginsWithGroup = new RegExp(`^(${Object.keys(allTexts).join('|')})\\.`);

const literal = (node: ts.Node | undefined) => (node && ts.isStringLiteralLike(node) ? node.text : undefined);

const nameOf = ({ name }: ts.ObjectLiteralElementLike) =>
  name && (ts.isIdentifier(name) || ts.isStringLiteral(name)) ? name.text : undefined;

const noOptions = (): Options => ({ values: new Map(), open: false, hasDefault: false });

function addOptions(options: Options, node: ts.Expression | undefined): Options {
  if (!node) return options;
  if (ts.isStringLiteralLike(node)) return { ...options, hasDefault: true };
  if (!ts.isObjectLiteralExpression(node)) return { ...options, open: true };
  for (const property of node.properties) {
    const name = nameOf(property);
    if (name === undefined) options.open = true;
    else
      options.values.set(name, literal(ts.isPropertyAssignment(property) ? property.initializer : undefined));
  }
  return { ...options, hasDefault: options.hasDefault || options.values.has('defaultValue') };
}

const isTranslate = (node: ts.Expression) =>
  (ts.isIdentifier(node) && node.text === 't') ||
  (ts.isPropertyAccessExpression(node) && node.name.text === 't');

const expressionIn = (value: ts.JsxAttributeValue | undefined): ts.Expression | undefined =>
  value && ts.isJsxExpression(value) ? value.expression : value;

/** The options of a `<Trans>` element: its props, and the contents of its `values` prop. */
function richTextOptions(element: ts.JsxOpeningLikeElement): Options {
  return element.attributes.properties.reduce((options, attribute) => {
    if (!ts.isJsxAttribute(attribute)) return { ...options, open: true };
    const name = attribute.name.getText();
    const value = expressionIn(attribute.initializer);
    if (name === 'values') return addOptions(options, value);
    options.values.set(name, literal(value));
    return options;
  }, noOptions());
}

/** Every use of a translation key in a file. */
export function textReads(file: ts.SourceFile): TextRead[] {
  const constants = constantsIn(file);
  const reads: TextRead[] = [];
  const add = (node: ts.Expression, options?: Options) => {
    const [start, end] = [node.getStart(file), node.getEnd()];
    const patterns = patternsOf(node, constants).filter((pattern) => pattern.some((part) => part !== ''));
    reads.push(...patterns.map((pattern) => ({ pattern, start, end, options })));
  };
  const visit = (node: ts.Node): void => {
    if (ts.isCallExpression(node) && isTranslate(node.expression) && node.arguments.length > 0) {
      const [key, ...rest] = node.arguments;
      add(key, rest.reduce(addOptions, noOptions()));
      return rest.forEach(visit);
    }
    if (ts.isJsxAttribute(node) && node.name.getText(file) === 'i18nKey') {
      const key = expressionIn(node.initializer);
      return key && add(key, richTextOptions(node.parent.parent));
    }
    if (ts.isStringLiteralLike(node) && beginsWithGroup.test(node.text)) return add(node);
    if (ts.isTemplateExpression(node) && beginsWithGroup.test(node.head.text)) return add(node);
    ts.forEachChild(node, visit);
  };
  visit(file);
  return reads;
}
