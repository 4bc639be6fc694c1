import { Parser } from 'htmlparser2';

export interface TextStyle {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  /** Inside `<i>`, which the server's documents use for notes rather than for emphasis. */
  isNote?: boolean;
  href?: string;
}

export interface TextRun extends TextStyle {
  text: string;
}

export interface HtmlBlock {
  kind: 'paragraph' | 'heading' | 'item' | 'rule';
  /** The number of lists and quotes around the block. */
  depth: number;
  /** The bullet or number, on the first block of a list item. */
  marker?: string;
  runs: TextRun[];
}

interface Scope {
  kind: HtmlBlock['kind'];
  depth: number;
  style: TextStyle;
  isHidden?: boolean;
  list?: { isOrdered: boolean; count: number };
}

const tags = (names: string) => new Set(names.split(' '));

/** Dropped with their content. Any other unknown tag is dropped and its text kept. */
const hiddenTags = tags(
  'script style title template iframe frameset object svg math video audio select textarea',
);
const headingTags = tags('h1 h2 h3 h4 h5 h6');
const indentingTags = tags('ul ol blockquote');
const blockTags = tags(
  'p div center main section article aside nav header footer figure figcaption address pre table tr dl dt dd li hr',
);

const inlineStyles = new Map<string, TextStyle>([
  ['b', { isBold: true }],
  ['strong', { isBold: true }],
  ['th', { isBold: true }],
  ['em', { isItalic: true }],
  ['i', { isNote: true }],
  ['u', { isUnderlined: true }],
]);

/** Deeper lists are not indented further, so their text stays readable. */
const maxDepth = 4;

const isBlock = (tag: string) => blockTags.has(tag) || headingTags.has(tag) || indentingTags.has(tag);

const linkStyle = (href = ''): TextStyle | undefined =>
  /^(https?:\/\/|tel:|mailto:)/i.test(href.trim()) ? { href: href.trim() } : undefined;

function scopeOf(tag: string, attributes: Record<string, string>, parent: Scope): Scope {
  const scope = { ...parent };
  scope.style = { ...parent.style, ...(tag === 'a' ? linkStyle(attributes.href) : inlineStyles.get(tag)) };
  if (hiddenTags.has(tag)) scope.isHidden = true;
  if (headingTags.has(tag)) scope.kind = 'heading';
  if (tag === 'li') scope.kind = 'item';
  if (indentingTags.has(tag)) scope.depth = Math.min(parent.depth + 1, maxDepth);
  if (tag === 'ul' || tag === 'ol') scope.list = { isOrdered: tag === 'ol', count: 0 };
  return scope;
}

/**
 * Reduces untrusted HTML to a flat list of text blocks. Only the tags above have an effect, and the only attribute
 * that is read is a link's `href`: nothing in the result can run code or load a resource.
 */
export function parseHtml(source: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  const parents: Scope[] = [];
  let scope: Scope = { kind: 'paragraph', depth: 0, style: {} };
  let runs: TextRun[] = [];
  let marker: string | undefined;

  const endBlock = () => {
    while (runs.length > 0 && !runs[runs.length - 1].text.trim()) runs.pop();
    const last = runs.at(-1);
    if (!last) return;
    last.text = last.text.trimEnd();
    blocks.push({ kind: scope.kind, depth: scope.depth, marker, runs });
    runs = [];
    marker = undefined;
  };

  /** The parser splits text at entities, so text in the same element is joined again. */
  let lastStyle: TextStyle | undefined;
  const append = (text: string) => {
    const last = runs.at(-1);
    if (last && lastStyle === scope.style) last.text += text;
    else if (text) {
      runs.push({ ...scope.style, text });
      lastStyle = scope.style;
    }
  };

  const addText = (text: string) => {
    if (scope.isHidden) return;
    const collapsed = text.replace(/[ \t\r\n\f]+/g, ' ');
    const followsSpace = /^[ \n]?$/.test(runs.at(-1)?.text.slice(-1) ?? '');
    append(followsSpace ? collapsed.replace(/^ /, '') : collapsed);
  };

  const onopentag = (tag: string, attributes: Record<string, string>) => {
    if (!scope.isHidden) {
      if (isBlock(tag)) endBlock();
      if (tag === 'br' && runs.length > 0) append('\n');
      if (tag === 'td' || tag === 'th') addText(' ');
      if (tag === 'hr') blocks.push({ kind: 'rule', depth: scope.depth, runs: [] });
      if (tag === 'li') marker = scope.list?.isOrdered ? `${(scope.list.count += 1)}.` : '•';
    }
    parents.push(scope);
    scope = scopeOf(tag, attributes, scope);
  };

  const onclosetag = (tag: string) => {
    if (isBlock(tag) && !scope.isHidden) endBlock();
    if (tag === 'li') marker = undefined;
    scope = parents.pop() ?? scope;
  };

  new Parser({ onopentag, onclosetag, ontext: addText }).end(source);
  endBlock();
  return blocks;
}

/** The first text of a document, for a preview. */
export const firstHtmlText = (source: string): string =>
  parseHtml(source)
    .flatMap(({ runs }) => runs)
    .map(({ text }) => text.trim().split('\n')[0])
    .find(Boolean) ?? '';
