import { type ChildNode, type Element, isTag, isText, type ParentNode } from 'domhandler';

import {
  addAll,
  type HtmlBlock,
  isFilled,
  type SourceCell,
  type TextBlock,
  textOf,
  type TextRun,
  type TextStyle,
} from './blocks';
import { expandTabs, isBlank, markerOf, narrowSpaces, raise, readNumber, readWingdings } from './characters';
import { isNothing, readDocument } from './document';
import { type Css, cssOf } from './styles';
import { arrangeTables, cellOf, tableOf } from './table';
import { findColumns } from './textColumns';

/** What an element passes on to its content. */
interface Context {
  /** Only those properties are read from here that CSS inherits. */
  css: Css;
  style: TextStyle;
  isRaised?: boolean;
  list?: { count: number; step: number };
  indents?: number;
}

/** Deeper quotes are not indented further, so their text stays readable. */
const maxIndents = 4;

const listTypes = new Map([
  ['A', 'upper-alpha'],
  ['a', 'lower-alpha'],
  ['I', 'upper-roman'],
  ['i', 'lower-roman'],
]);

const isList = (node: ParentNode | null) => node !== null && isTag(node) && /^[ou]l$/.test(node.name);

function contextOf(element: Element, parent: Context): Context {
  const { name, attribs, children } = element;
  const {
    display = 'inline',
    'vertical-align': align = '',
    top = '',
    'text-decoration': decoration = '',
  } = cssOf(element);
  const css = { ...parent.css, ...cssOf(element) };
  if (attribs.face) css['font-family'] = attribs.face.toLowerCase();
  css['list-style'] = listTypes.get(attribs.type) ?? css['list-style'];

  const style = { ...parent.style };
  style.isBold = /^(bold|[6-9]00)/.test(css['font-weight'] ?? '');
  style.isItalic = /^(italic|oblique)/.test(css['font-style'] ?? '');
  if (decoration.includes('underline')) style.isUnderlined = true;
  if (decoration.includes('line-through')) style.isStruck = true;
  if (name === 'i') style.isNote = true;
  if (/^h\d$/.test(name)) style.isHeading = true;
  if (attribs.href) style.href = attribs.href;

  const context = { ...parent, css, style };
  // Many style sheets move `sup` in a way of their own.
  const isRaised = name === 'sup' || /super|top|^[\d.]*[1-9]/.test(align) || top.startsWith('-');
  if (isRaised && (display === 'inline' || name === 'sup')) context.isRaised = true;
  if (isList(element)) {
    const step = 'reversed' in attribs ? -1 : 1;
    const items = children.filter((child) => isTag(child) && child.name === 'li');
    context.list = { count: readNumber(attribs.start) ?? (step < 0 ? items.length : 1), step };
  }
  return context;
}

function nextMarker({ attribs }: Element, { css, list = { count: 1, step: 1 } }: Context): string {
  const count = readNumber(attribs.value) ?? list.count;
  list.count = count + list.step;
  return markerOf(css['list-style'] ?? 'disc', count);
}

const readCells = (row: Element, rowContext: Context, isHead: boolean): SourceCell[] =>
  row.children
    .filter(isTag)
    .map((cell) =>
      cellOf(readContent(cell, contextOf(cell, rowContext)), cell.attribs, isHead || cell.name === 'th'),
    );

function readTable(table: Element, tableContext: Context): HtmlBlock[] {
  const outside: HtmlBlock[] = [];
  const [head, body, foot]: SourceCell[][][] = [[], [], []];

  const readRows = (parent: Element, parentContext: Context, rows: SourceCell[][]) => {
    for (const element of parent.children.filter(isTag)) {
      const { display } = cssOf(element);
      const context = contextOf(element, parentContext);
      if (display === 'table-row') rows.push(readCells(element, context, rows === head));
      else if (display === 'table-header-group') readRows(element, context, head);
      else if (display === 'table-footer-group') readRows(element, context, foot);
      else if (display === 'table-row-group') readRows(element, context, body);
      else addAll(outside, readBlocks([element], parentContext));
    }
  };

  readRows(table, tableContext, body);
  return [...outside, tableOf([...head, ...body, ...foot])];
}

/** The number of parts that stand side by side in a grid or a flexible box. */
function countColumns({ display = '', ...css }: Css): number {
  if (display.includes('flex')) return css['flex-direction']?.startsWith('column') ? 1 : Infinity;
  const columns = display.includes('grid') ? (css['grid-template-columns'] ?? '') : '';
  const [, repeated = 1] = /repeat\((\d+)/.exec(columns) ?? [];
  return Number(repeated) * columns.replace(/\(.*?(\)|$)/g, '').split(/\s+/).length;
}

function readGrid({ children }: Element, context: Context, columns: number): HtmlBlock {
  const parts = children.filter((child) => isTag(child) || (isText(child) && !isBlank(child.data)));
  const cells = parts.map((part) => cellOf(readBlocks([part], context)));
  const rows: SourceCell[][] = [];
  while (cells.length > 0) rows.push(cells.splice(0, columns));
  return tableOf(rows);
}

function readContent(element: Element, context: Context): HtmlBlock[] {
  const columns = countColumns(cssOf(element));
  return columns > 1
    ? arrangeTables([readGrid(element, context, columns)])
    : readBlocks(element.children, context);
}

/** Whether an element is set apart from the text around it without a space. */
const isSpaced = ({ display, ...css }: Css) =>
  display === 'inline-block' ||
  Object.entries(css).some(([name, value = '']) => /^(margin|padding)/.test(name) && /[1-9]/.test(value));

function readBlocks(nodes: ChildNode[], parentContext: Context): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: TextRun[] = [];
  /** What stands side by side without a table, from the left and at the right edge. */
  let [left, right]: [SourceCell[], SourceCell[]] = [[], []];
  let isApart = false;

  const endText = (): HtmlBlock[] => {
    const isLine = runs.some(({ text }) => /[\u00a0\n]/.test(text));
    while (runs.length > 0 && isBlank(runs[runs.length - 1].text)) runs.pop();
    const last = runs.at(-1);
    if (last) last.text = last.text.trimEnd();
    const text = runs;
    runs = [];
    return last || isLine ? [{ kind: 'text', runs: text }] : [];
  };

  const endLine = () => {
    const text = endText();
    if (left.length + right.length === 0) blocks.push(...text);
    else blocks.push(tableOf([[...left, cellOf(text), ...right]]));
    [left, right] = [[], []];
  };

  const addText = (source: string, context: Context) => {
    const { css, style, isRaised } = context;
    const { visibility = 'visible', 'font-family': font = '', 'white-space': whiteSpace = '' } = css;
    if (!source || visibility !== 'visible' || isNothing(css['font-size'])) return;
    const marks = font.includes('wingdings') ? readWingdings(source) : isRaised ? raise(source) : source;
    const isPreformatted = /^(pre|pre-wrap|break-spaces)$/.test(whiteSpace);
    const spaces = whiteSpace === 'pre-line' ? / +/g : /[ \t\r\n\f]+/g;
    const isPlainText = isPreformatted || /courier|mono|consol/.test(font);
    const previous = runs.at(-1)?.text ?? '';
    let text = isPreformatted ? expandTabs(marks) : marks.replace(spaces, ' ');
    if (!isPreformatted && /(^|[ \n])$/.test(previous)) text = text.replace(/^ /, '');
    if (isApart && /\w$/.test(previous) && /^\w/.test(text)) text = ` ${text}`;
    isApart = false;
    if (text) runs.push({ ...style, isPlainText, text: isPlainText ? text : narrowSpaces(text) });
  };

  const addItem = (marker: string, element: Element, context: Context) => {
    const { name } = element;
    const { indents = 0 } = context;
    const parts = readContent(element, { ...context, indents: indents + 1 }).filter(isFilled);
    const isIndented = marker || (name !== 'li' && indents < maxIndents);
    if (!isIndented) addAll(blocks, parts);
    else if (parts.length > 0) blocks.push({ kind: 'item', marker, blocks: parts });
  };

  const readElement = (element: Element, parent: Context) => {
    const css = cssOf(element);
    const { name, children } = element;
    const { display = 'inline', float = 'none', width = '100%' } = css;
    const context = contextOf(element, parent);
    const columns = countColumns(css);
    // Some editors put a nested list beside the items, not into one.
    const isInList = isList(element) && isList(element.parent);

    if (name === 'br') {
      if (left.length + right.length > 0) endLine();
      else runs.push({ text: '\n' });
    }

    const isBeside = display === 'table-cell' || (display === 'inline-block' && width !== '100%');
    if (float === 'right') right.unshift(cellOf(readBlocks(children, context)));
    else if (float === 'left' || isBeside)
      left.push(cellOf(endText()), cellOf(readBlocks(children, context)));
    else if (display.startsWith('inline') && columns < 2) {
      isApart ||= isSpaced(css);
      readNodes(children, context);
      isApart ||= isSpaced(css);
    } else {
      endLine();
      if (name === 'hr') blocks.push({ kind: 'rule' });
      else if (name === 'li') addItem(nextMarker(element, context), element, context);
      else if (name === 'blockquote' || name === 'dd' || isInList) addItem('', element, context);
      else if (display === 'table') addAll(blocks, readTable(element, context));
      else if (columns > 1) blocks.push(readGrid(element, context, columns));
      else readNodes(children, context);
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

const textsIn = (blocks: HtmlBlock[]): TextBlock[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'text') return block;
    if (block.kind === 'item') return textsIn(block.blocks);
    return block.kind === 'table' ? textsIn(block.rows.flat().flatMap((cell) => cell.blocks)) : [];
  });

const firstLineIn = (source: string): string =>
  textsIn(parseHtml(source))
    .flatMap(({ runs }) =>
      textOf({ kind: 'text', runs: runs.filter(({ isStruck }) => !isStruck) }).split('\n'),
    )
    .find((line) => !isBlank(line))
    ?.replace(/\s+/g, ' ')
    .trim() ?? '';

const previewSource = 20_000;

/**
 * The first line of a document, for a preview. It can't show what is struck out, so that is left out. The beginning of a
 * long document nearly always has a line.
 */
export const firstHtmlLine = (source: string): string =>
  firstLineIn(source.slice(0, previewSource)) || firstLineIn(source);
