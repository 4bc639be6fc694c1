import {
  addAll,
  isAll,
  type HtmlBlock,
  isFilled,
  isText,
  linesOf,
  type SourceCell,
  type TableBlock,
  type TableCell,
  type TextBlock,
  textOf,
  type Width,
} from './blocks';
import { readNumber } from './characters';

/** These widths are in ems. */
export const columnGap = 1;
const markerWidth = 2;
/** Shorter lines don't wrap if there are several, so that they stay beside those of the next cell. */
const shortLine = 16;
/** Longer words may break. */
const longWord = 11;
/** The least for several words. */
const narrowText = 5;
/** No letter needs more. Damaged or hostile ones would take minutes. */
const maxColumns = 200;

export const cellOf = (
  blocks: HtmlBlock[],
  attributes: Partial<Record<string, string>> = {},
  isHeader = false,
): SourceCell => ({
  blocks,
  isHeader,
  columnSpan: Math.min(readNumber(attributes.colspan) || 1, 50),
  rowSpan: readNumber(attributes.rowspan) || 1,
});

const countOf = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** The approximate width of a line in bold, by the widths of the letters in the app's font. */
const widthOf = (line: string) =>
  0.2 +
  0.61 * line.length -
  0.3 * countOf(line, /[\s!,.:;'ijlIJ()-]/g) -
  0.17 * countOf(line, /[ftr/]/g) +
  0.12 * countOf(line, /[A-Z]/g) +
  0.33 * countOf(line, /[mwMW%@]/g) +
  0.45 * countOf(line, /[\u2e80-\uffff]/g);

/** Unlike `Math.max(...numbers)`, it also takes very long lists. */
const maxOf = (numbers: number[]) => numbers.reduce((max, number) => Math.max(max, number), 0);

export const sumOf = (columns: Width[]): Width => ({
  min: columns.reduce((total, { min }) => total + min + columnGap, -columnGap),
  max: columns.reduce((total, { max }) => total + max + columnGap, -columnGap),
});

function widthsOf(blocks: HtmlBlock[]): Width {
  const widths = blocks.map((block): Width => {
    if (block.kind === 'rule') return { min: 0, max: 0 };
    if (block.kind === 'table') return sumOf(block.columns);
    if (block.kind === 'item') {
      const { min, max } = widthsOf(block.blocks);
      return { min: min + markerWidth, max: max + markerWidth };
    }
    const lines = textOf(block).split('\n');
    const max = maxOf(lines.map(widthOf));
    if (lines.length > 1 && max < shortLine) return { min: max, max };
    const word = Math.min(maxOf(lines.flatMap((line) => line.split(/\s/)).map(widthOf)), longWord);
    return { min: Math.max(word, Math.min(max, narrowText)), max };
  });
  return {
    min: maxOf(widths.map(({ min }) => min)),
    max: maxOf(widths.map(({ max }) => max)),
  };
}

/**
 * Gives each line of the cells a row of its own if one cell lists what belongs to the lines of another, such as labels
 * and amounts.
 */
function splitLines(row: SourceCell[]): SourceCell[][] {
  const hasLines = row.some(
    ({ blocks }) => blocks.length > 1 || blocks.some((block) => isText(block) && /\n/.test(textOf(block))),
  );
  if (!hasLines || row.some(({ blocks, rowSpan }) => rowSpan > 1 || !blocks.every(isText))) return [row];
  const cells = row.map(({ blocks }) => blocks.filter(isText).flatMap(linesOf));
  const filled = cells.filter((lines) => lines.some(isFilled));
  const count = maxOf(cells.map((lines) => lines.length));
  const isList = (lines: TextBlock[]) =>
    lines.length > 1 && lines.every((line) => /^\s*$|\d|:\s*$/.test(textOf(line)));
  if (filled.length < 2 || !filled.some(isList) || filled.some((lines) => lines.length <= count / 2))
    return [row];
  return Array.from({ length: count }, (_, y) =>
    row.map((cell, x) => ({ ...cell, blocks: cells[x].slice(y, y + 1) })),
  );
}

/** Returns the content alone if nothing stands side by side, since such a table only arranges the page. */
function arrange(table: TableBlock): HtmlBlock[] {
  const lines = table.source.flatMap(splitLines);
  const content = lines.flat().flatMap(({ blocks }) => blocks.filter(isFilled));
  const grid: (SourceCell | undefined)[][] = lines.map(() => []);
  for (const [y, cells] of lines.entries()) {
    let x = 0;
    for (const cell of cells) {
      while (grid[y][x]) x += 1;
      if (x > maxColumns) return content;
      for (const row of grid.slice(y, y + cell.rowSpan)) {
        for (let offset = 0; offset < cell.columnSpan; offset += 1) row[x + offset] = cell;
      }
    }
  }

  // Columns in which no text starts are only there for the layout.
  const starts = new Set<number>();
  for (const row of grid) {
    row.forEach((cell, x) => cell !== row[x - 1] && cell?.blocks.some(isFilled) && starts.add(x));
  }
  if (starts.size < 2) return content;

  const places = [...starts].sort((a, b) => a - b);
  const rows = grid
    .map((row, y) =>
      places.flatMap((x, from): TableCell[] => {
        const cell = row[x];
        if (cell && cell === row[places[from - 1]]) return [];
        let to = from + 1;
        while (cell && cell === row[places[to]]) to += 1;
        const isContinued = !!cell && cell === grid[y - 1]?.[x];
        return [
          { blocks: cell?.blocks.filter(isFilled) ?? [], from, to, isHeader: cell?.isHeader, isContinued },
        ];
      }),
    )
    .filter((row) => row.some(({ blocks, isContinued }) => blocks.length > 0 && !isContinued));
  const columns = places.map((): Width => ({ min: 0, max: 0 }));
  for (const { blocks, from, to } of rows.flat().sort((a, b) => a.to - a.from - b.to + b.from)) {
    const [needed, given] = [widthsOf(blocks), sumOf(columns.slice(from, to))];
    for (const column of columns.slice(from, to)) {
      column.min += Math.max(0, needed.min - given.min) / (to - from);
      column.max += Math.max(0, needed.max - given.max) / (to - from);
    }
  }
  return [{ ...table, columns, rows }];
}

export const tableOf = (source: SourceCell[][]): TableBlock => ({
  kind: 'table',
  source,
  sourceColumns: maxOf(source.map((row) => row.reduce((count, { columnSpan }) => count + columnSpan, 0))),
  columns: [],
  rows: [],
  isRow: source.length === 1,
});

const namesColumns = (row: SourceCell[]) =>
  row.length > 2 &&
  row.every(
    ({ blocks, isHeader }) =>
      isHeader || (blocks.length > 0 && blocks.every((block) => isText(block) && isAll(block, 'isBold'))),
  );

/** Some systems write each row as a table of its own, or only the names of the columns. */
const isNextRow = (block: TableBlock, last?: HtmlBlock): last is TableBlock =>
  last?.kind === 'table' &&
  last.isRow &&
  block.sourceColumns === last.sourceColumns &&
  (block.isRow ||
    (last.source.length === 1 && namesColumns(last.source[0]) && !namesColumns(block.source[0])));

export function arrangeTables(blocks: HtmlBlock[]): HtmlBlock[] {
  const joined: HtmlBlock[] = [];
  const add = (block: HtmlBlock) => {
    const last = joined.at(-1);
    if (block.kind === 'table' && block.sourceColumns < 2) {
      block.source
        .flat()
        .flatMap((cell) => cell.blocks)
        .forEach(add);
    } else if (block.kind === 'table' && isNextRow(block, last)) {
      addAll(last.source, block.source);
      last.columns = [];
      last.isRow = block.isRow;
    } else joined.push(block);
  };
  blocks.forEach(add);
  return joined.flatMap((block) =>
    block.kind === 'table' && block.columns.length === 0 ? arrange(block) : block,
  );
}
