import { selectAll } from 'css-select';
import { type AnyNode, type Document, type Element, isTag, isText, Text } from 'domhandler';
import * as domutils from 'domutils';

/** Values by property, in lower case except for `before` and `after`, the text that a style adds. */
export type Css = Partial<Record<string, string>>;

interface Declarations {
  plain: Css;
  /** Those with `!important`, which override all plain ones. */
  important: Css;
}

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
  small { font-size: smaller }
  sup { vertical-align: super }
  code, kbd, pre, samp, tt { font-family: monospace }
  pre, textarea { white-space: pre }
  ol { list-style: decimal }
  ul { list-style: disc }
`;

/** Those that can change what a document says. */
const knownProperties = new Set(
  [
    'display visibility opacity overflow height max-height width float clear position left top bottom',
    'flex-direction grid-template-columns grid-column animation',
    'margin margin-left margin-right padding padding-left padding-right white-space vertical-align',
    'font-family font-size font-style font-weight text-decoration list-style',
  ].flatMap((names) => names.split(' ')),
);

function readDeclarations(text: string): Declarations {
  const plain: Css = {};
  const important: Css = {};
  for (const declaration of text.toLowerCase().split(';')) {
    const [property, source = ''] = declaration.split(':');
    // Read `text-decoration-line` and `list-style-type` like their shorthands.
    const name = property.trim().replace(/-(line|type)$/, '');
    const value = source.replace(/!.*/, '').trim();
    const css = source.includes('!') ? important : plain;
    if (value && knownProperties.has(name)) css[name] = value;
    if (name === 'font') {
      css['font-family'] = value;
      css['font-size'] = /[\d.]{1,9}(px|pt|r?em|%)/.exec(value)?.[0];
      css['font-weight'] = /\bbold|\b[6-9]00\b/.exec(value)?.[0];
    }
  }
  return { plain, important };
}

/** Reads a `::before` or `::after`: the text that it adds, or how it numbers a list. */
function readPseudoElement(place: string, declarations: string): Css {
  if (/(content|display|visibility)\s*:\s*(none|hidden)/i.test(declarations)) return { [place]: '' };
  const content = /(?:^|[\s;])content\s*:([^;]+)/i.exec(declarations)?.[1];
  if (!content) return {};
  const counter = /counters?\(([^)]*)/i.exec(content)?.[1];
  if (counter) return { 'list-style': /(lower|upper)-\w+/i.exec(counter)?.[0].toLowerCase() ?? 'decimal' };
  // The value of an attribute differs by element, so `applyStyles` puts it in place of its name between two \0.
  const text = [...content.matchAll(/"(.*?)"|'(.*?)'|attr\(([^()]*)\)/g)]
    .map(([, double, single, attribute]) => double ?? single ?? `\0${attribute}\0`)
    .join('')
    .replace(/\\0*([\da-f]{1,5}) ?/gi, (_, code: string) => String.fromCodePoint(parseInt(code, 16)))
    // Private characters are the icons of a font that the app doesn't have.
    .replace(/[\ue000-\uf8ff]/g, '');
  return { [place]: text };
}

interface Rule {
  selector: string;
  css: Declarations;
}

function readRule(selectors: string, declarations: string): Rule[] {
  // Browsers skip the whole rule if one of its selectors is for another browser.
  if (/:-(moz|ms|webkit)-/.test(selectors)) return [];
  const css = readDeclarations(declarations);
  return selectors.split(',').map((source) => {
    const [selector, place] = source.trim().split(/::?(?=before$|after$)/);
    return { selector, css: place ? { plain: readPseudoElement(place, declarations), important: {} } : css };
  });
}

/** Letters are always shown as on a phone. */
const phoneWidth = 390;

/** Whether a media query matches on a phone. An unknown condition, such as a dark color scheme, doesn't. */
const isForPhones = (media: string) =>
  media.split(',').some((query) => {
    const unmatched = query
      .replace(
        /\((min|max)-(?:device-)?width\s*:\s*([\d.]+)(px|r?em)\s*\)/gi,
        (condition, end, size, unit) => {
          const width = Number(size) * (unit === 'px' ? 1 : 16);
          const isMatch = /max/i.test(end) ? phoneWidth <= width : phoneWidth >= width;
          return isMatch ? '' : condition;
        },
      )
      .replace(/@media|\b(only|and|screen|all)\b/gi, '');
    return !unmatched.trim();
  });

/** Leaves out rules for print or wide windows. */
function readStyleSheet(text: string): Rule[] {
  /** What precedes each bracket that is still open: media queries, and the selectors of a rule. */
  const open: string[] = [];
  const parts = text.replace(/\/\*[^]*?(\*\/|$)|<!--|-->/g, '').matchAll(/([^{}]*)([{}]|$)/g);
  return [...parts].flatMap(([, content, bracket]) => {
    // An `@import` ends with a semicolon.
    if (bracket === '{') open.push(content.slice(content.lastIndexOf(';') + 1));
    const selectors = bracket === '}' && open.pop();
    return selectors && open.length < 2 && open.every(isForPhones) ? readRule(selectors, content) : [];
  });
}

const browserCss = new Map<string, Css>();
for (const { selector, css } of readStyleSheet(browserStyles)) {
  browserCss.set(selector, { ...browserCss.get(selector), ...css.plain });
}

/** Whether a size or an opacity hides the element. Texts for screen readers only are often 1 px high. */
export const isNearZero = (size = ''): boolean => /^(0(\.0+)?(px|pt|em|%)?|1px)$/.test(size);

/** Real letters need far fewer steps, and a hostile one could take minutes. */
const maxSteps = 1e7;

/** Returns a function that finds the elements of a selector. */
function createFinder(document: Document) {
  let steps = 0;
  const adapter = {
    ...domutils,
    isTag(node: AnyNode): node is Element {
      steps += 1;
      if (steps > maxSteps) throw new Error('These selectors take too long.');
      return isTag(node);
    },
  };
  return (selector: string): Element[] => {
    if (steps > maxSteps) return [];
    try {
      return selectAll<AnyNode, Element>(selector, document, { adapter, quirksMode: true });
    } catch {
      // A selector that isn't supported has no effect, as in a browser.
      return [];
    }
  };
}

/** The most specific selector wins, whatever the order. */
const weightOf = (selector: string) =>
  100 * selector.split('#').length + 10 * selector.split(/[.:[]/).length + selector.split(/[\s>+~]+/).length;

const noCss: Css = {};
const styles = new WeakMap<Element, Css>();

/** The properties of an element, from the browser's styles, the document's and its own. */
export const cssOf = (element: Element): Css => styles.get(element) ?? browserCss.get(element.name) ?? noCss;

/** Computes what `cssOf` returns for the elements of a document, and adds the texts of `::before` and `::after`. */
export function applyStyles(document: Document, elements: Element[]): void {
  const classes = new Set(elements.flatMap(({ attribs }) => attribs.class?.toLowerCase().split(/\s+/) ?? []));
  /**
   * Most style sheets are written for many letters, so most of their rules can be skipped: those for classes that the
   * letter doesn't have. Classes in brackets don't count, because of `:not(.wide)`.
   */
  const isUsed = ({ selector, css }: Rule) =>
    Object.keys({ ...css.plain, ...css.important }).length > 0 &&
    [...selector.replace(/[([].*/, '').matchAll(/\.([\w-]+)(?![\w\\-])/g)].every(([, name]) =>
      classes.has(name.toLowerCase()),
    );
  const find = createFinder(document);
  const rules = elements
    .filter(({ name, attribs }) => name === 'style' && isForPhones(attribs.media ?? ''))
    .flatMap(({ children }) => children.filter(isText).flatMap(({ data }) => readStyleSheet(data)))
    .filter(isUsed)
    .sort((a, b) => weightOf(a.selector) - weightOf(b.selector))
    .map(({ selector, css }) => ({ elements: find(selector), css }));
  const inline = elements
    .filter(({ attribs }) => attribs.style)
    .map((element) => ({ elements: [element], css: readDeclarations(element.attribs.style) }));
  for (const importance of ['plain', 'important'] as const) {
    for (const { elements: matching, css } of [...rules, ...inline]) {
      for (const element of matching) styles.set(element, { ...cssOf(element), ...css[importance] });
    }
  }
  for (const element of elements) {
    const { before = '', after = '' } = cssOf(element);
    const [start, end] = [before, after].map((text) =>
      text.replace(/\0(.*?)\0/g, (_, attribute: string) => element.attribs[attribute] ?? ''),
    );
    // A label often stands apart from its value without a space.
    if (start) element.children.unshift(new Text(start.replace(/[\w:]$/, '$& ')));
    if (end) element.children.push(new Text(end));
  }
}
