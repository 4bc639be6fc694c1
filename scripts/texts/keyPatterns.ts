import ts from 'typescript';

/** A translation key as written in the code: its literal parts, with a runtime value between each two. */
export type KeyPattern = readonly string[];

const wildcard: KeyPattern = ['', ''];

const join = (first: KeyPattern, second: KeyPattern): KeyPattern => [
  ...first.slice(0, -1),
  first[first.length - 1] + second[0],
  ...second.slice(1),
];

const joinAll = (choices: readonly (readonly KeyPattern[])[]): readonly KeyPattern[] =>
  choices.reduce((prefixes, next) => prefixes.flatMap((first) => next.map((second) => join(first, second))));

export type Constants = ReadonlyMap<string, ts.Expression | undefined>;

/** Maps a file's constants to their initializers. A name declared more than once maps to `undefined`. */
export function constantsIn(file: ts.SourceFile): Constants {
  const constants = new Map<string, ts.Expression | undefined>();
  const visit = (node: ts.Node): void => {
    const isBinding = ts.isVariableDeclaration(node) || ts.isParameter(node) || ts.isBindingElement(node);
    if (isBinding && ts.isIdentifier(node.name)) {
      const { text } = node.name;
      const isConst = ts.isVariableDeclaration(node) && (node.parent.flags & ts.NodeFlags.Const) !== 0;
      constants.set(text, isConst && !constants.has(text) ? node.initializer : undefined);
    }
    ts.forEachChild(node, visit);
  };
  visit(file);
  return constants;
}

/** All key patterns that an expression can evaluate to. */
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
  if (!ts.isIdentifier(node)) return [wildcard];
  const constant = constants.get(node.text);
  // Unset the name while resolving it, so that a self-reference can't recurse forever.
  return constant ? patternsOf(constant, new Map([...constants, [node.text, undefined]])) : [wildcard];
}
