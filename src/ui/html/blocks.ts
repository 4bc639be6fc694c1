export interface TextStyle {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  /** No longer valid, such as an earlier price. */
  isStruck?: boolean;
  /** Inside `<i>`, which the server's documents use for notes rather than for emphasis. */
  isNote?: boolean;
  isHeading?: boolean;
  /** Preformatted or in a monospaced font, so its columns may be made with spaces. */
  isPlainText?: boolean;
  href?: string;
}

export interface TextRun extends TextStyle {
  text: string;
}

export interface TextBlock {
  kind: 'text';
  /** Empty for an empty line. */
  runs: TextRun[];
}

/** A list item or, without a marker, an indented part. */
export interface ItemBlock {
  kind: 'item';
  marker: string;
  blocks: HtmlBlock[];
}

/** A cell of a table, or anything else that stands beside something. */
export interface SourceCell {
  blocks: HtmlBlock[];
  columnSpan: number;
  rowSpan: number;
  /** Marked as the name of a row or a column, such as by `<th>`. */
  isHeader?: boolean;
}

/** The cell covers the columns from `from` up to, but not including, `to`. */
export interface TableCell {
  blocks: HtmlBlock[];
  from: number;
  to: number;
  isHeader?: boolean;
  /** The lower part of a cell that starts in a row above. */
  isContinued?: boolean;
}

/** In ems. Below `min` the content is hard to read; at `max` no line wraps. */
export interface Width {
  min: number;
  max: number;
}

export interface TableBlock {
  kind: 'table';
  /** The columns with content. This and `rows` are empty until `arrangeTables` fills them. */
  columns: Width[];
  rows: TableCell[][];
  /** The cells as they were read. When another table turns out to be a further row, its cells are added here. */
  source: SourceCell[][];
  sourceColumns: number;
  /** One row, or several that were tables of their own. */
  isRow: boolean;
}

export type HtmlBlock = TextBlock | ItemBlock | TableBlock | { kind: 'rule' };

export const isTextBlock = (block: HtmlBlock): block is TextBlock => block.kind === 'text';

export const textOf = ({ runs }: TextBlock): string => runs.map(({ text }) => text).join('');

/** All texts, without lists, tables and rules around them. */
export const textsIn = (blocks: HtmlBlock[]): TextBlock[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'text') return block;
    if (block.kind === 'item') return textsIn(block.blocks);
    return block.kind === 'table' ? textsIn(block.rows.flat().flatMap((cell) => cell.blocks)) : [];
  });

/** False for an empty line. */
export const isFilled = (block: HtmlBlock): boolean => block.kind !== 'text' || block.runs.length > 0;

/** Whether all of a text has a style, apart from its spaces and line breaks. */
export const isAll = ({ runs }: TextBlock, style: keyof TextStyle): boolean =>
  runs.every((run) => run[style] || !run.text.trim());

/** Whether a cell looks as if it named its row or its column. Many systems use bold text instead of `<th>`. */
export const isHeaderLike = ({ blocks, isHeader }: SourceCell | TableCell): boolean =>
  !!isHeader || blocks.every((block) => isTextBlock(block) && isAll(block, 'isBold'));

/** For lists of any length: `push(...items)` throws if there are too many. */
export function addAll<Item>(list: Item[], items: Item[]): void {
  for (const item of items) list.push(item);
}

/** The part of a text from one character to another. */
export function sliceText({ runs }: TextBlock, from: number, to: number): TextBlock {
  const parts: TextRun[] = [];
  let start = 0;
  for (const run of runs) {
    const text = run.text.slice(Math.max(from - start, 0), Math.max(to - start, 0));
    if (text) parts.push({ ...run, text });
    start += run.text.length;
  }
  return { kind: 'text', runs: parts };
}

export function linesOf({ runs }: TextBlock): TextBlock[] {
  const lines: TextBlock[] = [{ kind: 'text', runs: [] }];
  for (const run of runs) {
    run.text.split('\n').forEach((text, index) => {
      if (index > 0) lines.push({ kind: 'text', runs: [] });
      if (text) lines[lines.length - 1].runs.push({ ...run, text });
    });
  }
  return lines;
}
