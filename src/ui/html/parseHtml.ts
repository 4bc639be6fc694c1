import { type ChildNode, type Element, isTag, isText } from 'domhandler';

import { addAll, type HtmlBlock, isFilled, type SourceCell, type TextRun } from './blocks';
import { expandTabs, isBlank, narrowSpaces, readNumber, readWingdings, toSuperscript } from './characters';
import { type Context, contextOf, isList, isShiftedUp, nextMarker } from './context';
import { readDocument } from './document';
import { type Css, cssOf, isNearZero } from './styles';
import { arrangeTables, cellOf, tableOf } from './table';
import { findColumns } from './textColumns';

/** Some cells span hundreds of columns to cover the whole table. */
const maxSpan = 50;

const readCells = (row: Element, rowContext: Context, isHead: boolean): SourceCell[] =>
  row.children.filter(isTag).map((cell) => ({
    blocks: readContent(cell, contextOf(cell, rowContext)),
    columnSpan: Math.max(1, Math.min(readNumber(cell.attribs.colspan) ?? 1, maxSpan)),
    rowSpan: Math.max(1, readNumber(cell.attribs.rowspan) ?? 1),
    isHeader: isHead || cell.name === 'th',
  }));

/** Whether an element is a table. Its `display` doesn't tell: some style sheets make tables scroll with `block`. */
const hasRows = ({ children }: Element) =>
  children.some((child) => isTag(child) && /^table-(row|.*group)/.test(cssOf(child).display ?? ''));

function readTable(table: Element, tableContext: Context): HtmlBlock[] {
  /** The caption, and anything between the rows of a damaged table. */
  const outside: HtmlBlock[] = [];
  const [head, body, foot]: SourceCell[][][] = [[], [], []];

  const readRows = (parent: Element, parentContext: Context, rows: SourceCell[][]) => {
    for (const element of parent.children.filter(isTag)) {
      const { display } = cssOf(element);
      const context = contextOf(element, parentContext);
      // As in a browser, only the first head and the first foot move to the ends of the table.
      if (display === 'table-row') rows.push(readCells(element, context, rows === head));
      else if (display === 'table-header-group' && head.length === 0) readRows(element, context, head);
      else if (display === 'table-footer-group' && foot.length === 0) readRows(element, context, foot);
      else if (display?.endsWith('group')) readRows(element, context, body);
      else addAll(outside, readBlocks([element], parentContext));
    }
  };

  readRows(table, tableContext, body);
  return [...outside, tableOf([...head, ...body, ...foot])];
}

/** The number of columns of a grid or a flex container: `Infinity` for a flex row, and 0 for other elements. */
function countColumns({ display = '', ...css }: Css): number {
  if (display.includes('flex')) return css['flex-direction']?.startsWith('column') ? 1 : Infinity;
  if (!display.includes('grid')) return 0;
  const { 'grid-template-columns': columns = '' } = css;
  const [, repeated = 1] = /repeat\((\d+)/.exec(columns) ?? [];
  // Columns are separated by spaces, but `minmax(0, 1fr)` contains one.
  return Number(repeated) * columns.replace(/\(.*?(\)|$)/g, '').split(/\s+/).length;
}

/** How many columns of its grid an element covers. */
function spanOf(node: ChildNode, columns: number): number {
  const { 'grid-column': place = '' } = isTag(node) ? cssOf(node) : {};
  const [from, to] = place.split('/').map(Number);
  const span = /-1$/.test(place) ? columns : Number(/span (\d+)/.exec(place)?.[1]) || to - from;
  return Math.min(span > 0 ? span : 1, columns);
}

function readGrid(element: Element, columns: number, context: Context): HtmlBlock[] {
  const rows: SourceCell[][] = [];
  let free = 0;
  const parts = element.children.flatMap((child) =>
    isTag(child) && cssOf(child).display === 'contents' ? child.children : child,
  );
  for (const part of parts) {
    if (!isTag(part) && !(isText(part) && !isBlank(part.data))) continue;
    const columnSpan = spanOf(part, columns);
    if (columnSpan > free) {
      rows.push([]);
      free = columns;
    }
    rows[rows.length - 1].push({ ...cellOf(readBlocks([part], context)), columnSpan });
    free -= columnSpan;
  }
  return arrangeTables([tableOf(rows)]);
}

/** The content of an element that doesn't flow into the text around it, such as a cell or a list item. */
function readContent(element: Element, context: Context): HtmlBlock[] {
  const columns = countColumns(cssOf(element));
  return columns > 0 ? readGrid(element, columns, context) : readBlocks(element.children, context);
}

/** Deeper quotes are not indented further, to leave space for their text. */
const maxIndents = 4;

/** Whether a gap that isn't a space separates an element from the text around it. */
const hasMargin = ({ display, position, ...css }: Css) =>
  display === 'inline-block' ||
  position === 'absolute' ||
  Object.entries(css).some(([name, value = '']) => /^(margin|padding)/.test(name) && /[1-9]/.test(value));

const isSmaller = (size: string, other: string) =>
  size !== other &&
  (/^(smaller|0?\.\d+em|\d\d%)$/.test(size) ||
    (size.replace(/[\d.]/g, '') === other.replace(/[\d.]/g, '') && parseFloat(size) < parseFloat(other)));

function readBlocks(nodes: ChildNode[], parentContext: Context): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: TextRun[] = [];
  /** Floating boxes and the like, which stand beside the text. */
  let [left, right]: [SourceCell[], SourceCell[]] = [[], []];
  /** Whether there is a margin before the next text, which then needs a space. */
  let needsSpace = false;
  /** Whether the next text stands higher than the last one. */
  let isHigher = false;
  /** The font size of the last text. */
  let lastSize = '';

  /** Returns the text so far as a block. An empty line counts, because the cell beside it may have a text there. */
  const endText = (): HtmlBlock[] => {
    const hasLine = runs.some(({ text }) => /[\u00a0\n]/.test(text));
    while (runs.length > 0 && isBlank(runs[runs.length - 1].text)) runs.pop();
    const last = runs.at(-1);
    if (last) last.text = last.text.trimEnd();
    const text = runs;
    runs = [];
    return last || hasLine ? [{ kind: 'text', runs: text }] : [];
  };

  /** Adds the text so far, with what stands beside it. */
  const endLine = () => {
    const text = endText();
    if (left.length + right.length === 0) blocks.push(...text);
    else blocks.push(tableOf([[...left, cellOf(text), ...right]]));
    [left, right] = [[], []];
  };

  const addText = (source: string, { css, style, isRaised }: Context) => {
    const { visibility = '', 'white-space': whiteSpace = '' } = css;
    const { 'font-family': font = '', 'font-size': size = '' } = css;
    if (!source || /hidden|collapse/.test(visibility) || isNearZero(size)) return;
    const isPreformatted = /^(pre|pre-wrap|break-spaces)$/.test(whiteSpace);
    const isPlainText = isPreformatted || /courier|mono|consol/.test(font);
    const previous = runs.at(-1)?.text ?? '';
    const looksRaised = isHigher || isSmaller(size, lastSize);
    // Such as the cents of a price, or the mark of a footnote after an amount.
    const isMark = isRaised || (looksRaised && /\d$/.test(previous) && /^\d/.test(source));
    let text = /^\W*wingdings/.test(font) ? readWingdings(source) : isMark ? toSuperscript(source) : source;
    if (isPreformatted) text = expandTabs(text);
    else {
      text = text.replace(whiteSpace === 'pre-line' ? / +/g : /[ \t\r\n\f]+/g, ' ');
      if (!previous || /[ \n]$/.test(previous)) text = text.replace(/^ /, '');
    }
    if (needsSpace && /\w$/.test(previous) && /^\w/.test(text)) text = ` ${text}`;
    [needsSpace, isHigher, lastSize] = [false, false, size];
    if (text) runs.push({ ...style, isPlainText, text: isPlainText ? text : narrowSpaces(text) });
  };

  const addBlock = (element: Element, context: Context) => {
    const { name, children } = element;
    const css = cssOf(element);
    const { indents = 0 } = context;
    const marker = name === 'li' ? nextMarker(element, context) : '';
    // Some editors put a nested list beside the items, not into one.
    const isInList = isList(element) && isList(element.parent);
    const isQuote = name === 'blockquote' || name === 'dd' || isInList;
    const isItem = marker || (isQuote && indents < maxIndents);
    const isWrapper = !isItem && !hasRows(element) && countColumns(css) === 0;
    // The first text of a wrapper may stand beside the floating box that precedes the wrapper.
    if (!isWrapper || runs.length > 0 || css.clear) endLine();

    if (isWrapper) readNodes(children, context);
    else if (isItem) {
      const parts = readContent(element, { ...context, indents: indents + 1 }).filter(isFilled);
      if (parts.length > 0) blocks.push({ kind: 'item', marker, blocks: parts });
    } else addAll(blocks, hasRows(element) ? readTable(element, context) : readContent(element, context));
  };

  const readElement = (element: Element, parent: Context) => {
    const css = cssOf(element);
    const { display = 'inline', float = 'none', width = '100%' } = css;
    const context = contextOf(element, parent);
    const isBeside = display === 'table-cell' || (display === 'inline-block' && width !== '100%');

    if (element.name === 'br') {
      if (left.length + right.length > 0) endLine();
      else runs.push({ text: '\n' });
    } else if (element.name === 'hr') {
      endLine();
      blocks.push({ kind: 'rule' });
    } else if (float === 'right') {
      right.unshift(cellOf(readContent(element, context)));
    } else if (float === 'left' || isBeside) {
      // The text so far stands to the left of this element, and what follows to the right.
      left.push(cellOf(endText()), cellOf(readContent(element, context)));
    } else if (display.startsWith('inline') && countColumns(css) === 0) {
      needsSpace ||= hasMargin(css);
      isHigher ||= isShiftedUp(css);
      readNodes(element.children, context);
      needsSpace ||= hasMargin(css);
    } else {
      addBlock(element, context);
      endLine();
    }
  };

  const readNodes = (children: ChildNode[], context: Context) => {
    for (const child of children) {
      if (isText(child)) addText(child.data, context);
      else if (isTag(child)) readElement(child, context);
    }
  };

  readNodes(nodes, parentContext);
  endLine();
  return arrangeTables(findColumns(blocks));
}

/**
 * Reduces untrusted HTML to blocks of text, lists and tables. Only known elements, attributes and styles have an effect:
 * nothing in the result can run code or load a resource.
 */
export const parseHtml = (source: string): HtmlBlock[] =>
  readBlocks(readDocument(source).children, { css: {}, style: {} }).filter(isFilled);
