import { selectAll } from 'css-select';
import { type AnyNode, type Document, type Element, isText, Text } from 'domhandler';

/** Values by property, in lower case except for `before` and `after`, the text that a style adds. */
export type Css = Partial<Record<string, string>>;

/** What a browser applies before the styles of the document. */
const browserStyles = `
  address, article, aside, blockquote, body, caption, center, dd, details, div, dl, dt, fieldset, figcaption, figure,
  footer, form, h1, h2, h3, h4, h5, h6, header, hr, html, legend, li, main, menu, nav, ol, p, pre, section, summary,
  textarea, ul { display: block }
  table { display: table }
  thead { display: table-header-group }
  tbody { display: table-row-group }
  tfoot { display: table-footer-group }
  tr { display: table-row }
  td, th { display: table-cell }
  datalist, dialog, head, iframe, noframes, object, script, style, svg, template, title, video { display: none }
  b, h1, h2, h3, h4, h5, h6, strong, th { font-weight: bold }
  cite, dfn, em, var { font-style: italic }
  del, s, strike { text-decoration: line-through }
  ins, u { text-decoration: underline }
  sup { vertical-align: super }
  code, kbd, pre, samp, tt { font-family: monospace }
  pre, textarea { white-space: pre }
  ol { list-style: decimal }
  ul { list-style: disc }
`;

/** The other properties don't change what a document says. */
const knownProperties = new RegExp(
  '^(display|visibility|opacity|overflow|(max-)?height|width|float|left|top|(margin|padding)(-left|-right)?|flex-direction|' +
    'grid-template-columns|font-(family|size|style|weight)|text-decoration|vertical-align|white-space|list-style)$',
);

/** The plain declarations, and those that override later ones. */
function readDeclarations(text: string): [Css, Css] {
  const [plain, important]: [Css, Css] = [{}, {}];
  for (const declaration of text.toLowerCase().split(';')) {
    const [property, source = ''] = declaration.split(':');
    const name = property.trim().replace(/-(line|type)$/, '');
    const value = source.replace(/!.*/, '').trim();
    if (value && knownProperties.test(name)) (source.includes('!') ? important : plain)[name] = value;
  }
  return [plain, important];
}

/** The text that a style adds before or after an element, or the numbers that it gives to a list. */
function readContent(place: string, declarations: string): Css {
  const content = /content\s*:([^;]+)/i.exec(declarations)?.[1] ?? '';
  const counter = /counters?\(([^)]*)/i.exec(content)?.[1];
  if (counter) return { 'list-style': /(lower|upper)-\w+/i.exec(counter)?.[0].toLowerCase() ?? 'decimal' };
  const text = [...content.matchAll(/"(.*?)"|'(.*?)'/g)]
    .map(([, double, single]) => double ?? single)
    .join('')
    .replace(/\\0*([\da-f]{1,5}) ?/gi, (_, code: string) => String.fromCodePoint(parseInt(code, 16)))
    // The icons of a font that the app doesn't have.
    .replace(/[\ue000-\uf8ff]/g, '');
  return /hidden|none/i.test(declarations) ? {} : { [place]: text };
}

interface Rule {
  selector: string;
  css: [Css, Css];
}

function readRule(selectors: string, declarations: string): Rule[] {
  const css = readDeclarations(declarations);
  return selectors.split(',').map((source) => {
    const [selector, place] = source.trim().split(/::?(?=before$|after$)/);
    return { selector, css: place ? [readContent(place, declarations), {}] : css };
  });
}

const isForScreen = (atRule: string) => /^\s*@media\s+(only\s+)?(screen|all)\s*$/i.test(atRule);

/** Leaves out rules for print, or for some window sizes only. */
function readStyleSheet(text: string): Rule[] {
  const open: string[] = [];
  const parts = text.replace(/\/\*[^]*?(\*\/|$)|<!--|-->/g, '').matchAll(/([^{}]*)([{}]|$)/g);
  return [...parts].flatMap(([, content, bracket]) => {
    // An `@import` ends with a semicolon.
    if (bracket === '{') open.push(content.slice(content.lastIndexOf(';') + 1));
    const selectors = bracket === '}' && open.pop();
    return selectors && open.length < 2 && open.every(isForScreen) ? readRule(selectors, content) : [];
  });
}

const browserCss = new Map<string, Css>();
for (const { selector, css } of readStyleSheet(browserStyles)) {
  browserCss.set(selector, { ...browserCss.get(selector), ...css[0] });
}

function find(document: Document, selector: string): Element[] {
  try {
    return selectAll<AnyNode, Element>(selector, document);
  } catch {
    // A selector that isn't supported has no effect, as in a browser.
    return [];
  }
}

/** The most specific selector wins, whatever the order. */
const weightOf = (selector: string) =>
  100 * selector.split('#').length + 10 * selector.split(/[.:[]/).length + selector.split(/[\s>+~]+/).length;

const noCss: Css = {};
const styles = new WeakMap<Element, Css>();

/** What the styles of the document, those of the element itself and the browser say of an element. */
export const cssOf = (element: Element): Css => styles.get(element) ?? browserCss.get(element.name) ?? noCss;

/** Each rule is tested with each element. No letter needs more tests, and a damaged one could take minutes. */
const maxTests = 3e6;

/** To be called once, before `cssOf`. */
export function applyStyles(document: Document, elements: Element[]): void {
  const classes = new Set(elements.flatMap(({ attribs }) => attribs.class?.split(/\s+/) ?? []));
  /** Most style sheets are written for many letters, so most of their rules can be skipped. */
  const isUsed = ({ selector, css }: Rule) =>
    css.some((level) => Object.keys(level).length > 0) &&
    [...selector.replace(/[([].*/, '').matchAll(/\.([\w-]+)(?![\w\\-])/g)].every(([, name]) =>
      classes.has(name),
    );
  const rules = elements
    .filter(({ name }) => name === 'style')
    .flatMap(({ children }) => children.filter(isText).flatMap(({ data }) => readStyleSheet(data)))
    .filter(isUsed)
    .slice(0, maxTests / elements.length)
    .sort((a, b) => weightOf(a.selector) - weightOf(b.selector))
    .map(({ selector, css }) => ({ elements: find(document, selector), css }));
  const inline = elements
    .filter(({ attribs }) => attribs.style)
    .map((element) => ({ elements: [element], css: readDeclarations(element.attribs.style) }));
  for (const level of [0, 1]) {
    for (const { elements: matching, css } of [...rules, ...inline]) {
      for (const element of matching) styles.set(element, { ...cssOf(element), ...css[level] });
    }
  }
  const decorated = rules.flatMap(({ elements: matching, css }) =>
    css[0].before || css[0].after ? matching : [],
  );
  for (const element of new Set(decorated)) {
    const { before, after } = cssOf(element);
    if (before) element.children.unshift(new Text(before));
    if (after) element.children.push(new Text(after));
  }
}
