import ts from 'typescript';

/**
 * A key as the code writes it: the parts that stand there, with a gap between two of them where the running
 * program fills something in.
 */
export type KeyPattern = readonly string[];

const gap: KeyPattern = ['', ''];

const join = (first: KeyPattern, second: KeyPattern): KeyPattern => [
  ...first.slice(0, -1),
  first[first.length - 1] + second[0],
  ...second.slice(1),
];

const joinAll = (choices: readonly (readonly KeyPattern[])[]): readonly KeyPattern[] =>
  choices.reduce((begun, next) => begun.flatMap((first) => next.map((second) => join(first, second))));

export type Constants = ReadonlyMap<string, ts.Expression | undefined>;

/** What the names in a file stand for. A name that is given out twice stands for nothing here. */
export function constantsIn(file: ts.SourceFile): Constants {
  const constants = new Map<string, ts.Expression | undefined>();
  const visit = (node: ts.Node): void => {
    const isBinding = ts.isVariableDeclaration(node) || ts.isParameter(node) || ts.isBindingElement(node);
    if (isBinding && ts.isIdentifier(node.name)) {
      const { text } = node.name;
      const isFixed = ts.isVariableDeclaration(node) && (node.parent.flags & ts.NodeFlags.Const) !== 0;
      constants.set(text, isFixed && !constants.has(text) ? node.initializer : undefined);
    }
    ts.forEachChild(node, visit);
  };
  visit(file);
  return constants;
}

/** Every key that an expression can stand for. */
export function patternsOf(node: ts.Expression, constants: Constants): readonly KeyPattern[] {
  const of = (inner: ts.Expression) => patternsOf(inner, constants);
  if (ts.isStringLiteralLike(node)) return [[node.text]];
  if (ts.isTemplateExpression(node)) {
    const spans = node.templateSpans.flatMap((span) => [of(span.expression), [[span.literal.text]]]);
    return joinAll([[[node.head.text]], ...spans]);
  }
  if (ts.isConditionalExpression(node)) return [...of(node.whenTrue), ...of(node.whenFalse)];
  if (ts.isArrayLiteralExpression(node)) return node.elements.flatMap(of);
  if (ts.isParenthesizedExpression(node) || ts.isAsExpression(node)) return of(node.expression);
  if (ts.isBinaryExpression(node)) {
    const { kind } = node.operatorToken;
    if (kind === ts.SyntaxKind.PlusToken) return joinAll([of(node.left), of(node.right)]);
    if (kind === ts.SyntaxKind.QuestionQuestionToken) return [...of(node.left), ...of(node.right)];
  }
  if (!ts.isIdentifier(node)) return [gap];
  const constant = constants.get(node.text);
  // Leaves the name out from here on, so that one that stands for itself comes to an end.
  return constant ? patternsOf(constant, new Map([...constants, [node.text, undefined]])) : [gap];
}
