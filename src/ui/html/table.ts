import {
  addAll,
  type HtmlBlock,
  isFilled,
  isHeaderLike,
  isTextBlock,
  linesOf,
  type SourceCell,
  type TableBlock,
  type TableCell,
  type TextBlock,
  textOf,
  type Width,
} from './blocks';
import { hasAmount, hasLetter } from './characters';
import { maxOf, widthOf, widthOfColumns } from './widths';

/** Real tables have far fewer, and a damaged or hostile one could take minutes. */
const maxColumns = 200;

export const cellOf = (blocks: HtmlBlock[]): SourceCell => ({ blocks, columnSpan: 1, rowSpan: 1 });

/** Stands for the value above. The tables have no borders, so an empty place would look like a missing value. */
const ditto: TextBlock = { kind: 'text', runs: [{ text: '″' }] };

/** Whether all lines are figures, ticks or labels with a colon, unlike those of an address. */
function isListOfValues(lines: TextBlock[]): boolean {
  const texts = lines.map(textOf);
  // Two dates or phone numbers may belong together, such as "from" and "to".
  const isPair = texts.length === 2 && texts.some((text) => /\d[/:-]\d/.test(text));
  return texts.length > 1 && texts.every((text) => /:\s*$/.test(text) || !(isPair || hasLetter(text)));
}

/**
 * Gives each line of the cells a row of its own if one cell lists what belongs to the lines of another, such as labels
 * and amounts.
 */
function splitLines(row: SourceCell[]): SourceCell[][] {
  // A shortcut for most rows of a long table.
  const hasLines = row.some(
    ({ blocks }) =>
      blocks.length > 1 || blocks.some((block) => isTextBlock(block) && /\n/.test(textOf(block))),
  );
  if (!hasLines || row.some(({ blocks, rowSpan }) => rowSpan > 1 || !blocks.every(isTextBlock))) return [row];

  const cells = row.map(({ blocks }) => blocks.filter(isTextBlock).flatMap(linesOf));
  const filled = cells.filter((lines) => lines.some(isFilled));
  const lists = filled.filter((lines) => lines.length > 1);
  const singles = filled.filter((lines) => lines.length === 1).map(([line]) => textOf(line));
  const count = maxOf(cells.map((lines) => lines.length));
  const isEven = lists.length > 1 && lists.every((lines) => lines.length === count);
  // A single amount is the sum of all lines, so it can't stand beside one of them.
  if (!isEven || !lists.some(isListOfValues) || singles.some(hasAmount)) return [row];
  return Array.from({ length: count }, (_, y) =>
    row.map((cell, x) => {
      // A single line, such as the claim number, belongs to each of the new rows.
      const [first, ...others] = cells[x];
      const isSingle = y > 0 && others.length === 0 && first && isFilled(first);
      return { ...cell, blocks: isSingle ? [ditto] : cells[x].slice(y, y + 1) };
    }),
  );
}

type Grid = (SourceCell | undefined)[][];

/** Puts each cell in all the places that it covers. Empty if there are too many columns. */
function gridOf(rows: SourceCell[][]): Grid {
  const grid: Grid = rows.map(() => []);
  for (const [y, cells] of rows.entries()) {
    let x = 0;
    for (const cell of cells) {
      while (grid[y][x]) x += 1;
      if (x > maxColumns) return [];
      for (const row of grid.slice(y, y + cell.rowSpan)) {
        for (let offset = 0; offset < cell.columnSpan; offset += 1) row[x + offset] = cell;
      }
    }
  }
  return grid;
}

/** The columns in which some content starts. The others only lay out the page. */
function usedColumnsOf(grid: Grid): number[] {
  const columns = new Set<number>();
  for (const row of grid) {
    row.forEach((cell, x) => cell !== row[x - 1] && cell?.blocks.some(isFilled) && columns.add(x));
  }
  return [...columns].sort((a, b) => a - b);
}

const rowsOf = (grid: Grid, usedColumns: number[]): TableCell[][] =>
  grid
    .map((row, y) =>
      usedColumns.flatMap((x, from): TableCell[] => {
        const cell = row[x];
        if (cell && cell === row[usedColumns[from - 1]]) return [];
        let to = from + 1;
        while (cell && cell === row[usedColumns[to]]) to += 1;
        const isContinued = !!cell && cell === grid[y - 1]?.[x];
        const content = cell?.blocks.filter(isFilled) ?? [];
        // In its further rows, a ditto mark stands for a value, but not for a header, as the cells of the first row are.
        const isValue = cell !== grid[0][x] && content.length === 1 && isTextBlock(content[0]);
        const blocks = !isContinued ? content : isValue ? [ditto] : [];
        return [{ blocks, from, to, isHeader: cell?.isHeader, isContinued }];
      }),
    )
    .filter((row) => row.some(({ blocks, isContinued }) => blocks.length > 0 && !isContinued));

/** A cell that covers several columns widens them only if it doesn't fit, so these cells come last. */
function columnWidthsOf(rows: TableCell[][], count: number): Width[] {
  const columns = Array.from({ length: count }, (): Width => ({ min: 0, max: 0 }));
  for (const { blocks, from, to } of rows.flat().sort((a, b) => a.to - a.from - (b.to - b.from))) {
    const covered = columns.slice(from, to);
    const [needed, given] = [widthOf(blocks), widthOfColumns(covered)];
    for (const column of covered) {
      column.min += Math.max(0, needed.min - given.min) / covered.length;
      column.max += Math.max(0, needed.max - given.max) / covered.length;
    }
  }
  return columns;
}

/** Fills in `rows` and `columns`. If nothing stands side by side, the table only lays out the page: its content remains. */
function arrange(table: TableBlock): HtmlBlock[] {
  const source = table.source.flatMap(splitLines);
  const grid = gridOf(source);
  const usedColumns = usedColumnsOf(grid);
  if (usedColumns.length < 2) return source.flat().flatMap(({ blocks }) => blocks.filter(isFilled));
  const rows = rowsOf(grid, usedColumns);
  return [{ ...table, rows, columns: columnWidthsOf(rows, usedColumns.length) }];
}

export const tableOf = (source: SourceCell[][]): TableBlock => ({
  kind: 'table',
  source,
  sourceColumns: maxOf(source.map((row) => row.reduce((count, { columnSpan }) => count + columnSpan, 0))),
  columns: [],
  rows: [],
  isRow: source.length === 1,
});

/** Bold text beside empty cells is more likely a title. */
const isHeaderRow = (row: SourceCell[]) =>
  row.length > 2 && row.every((cell) => cell.isHeader || (cell.blocks.length > 0 && isHeaderLike(cell)));

/** Some systems write each row as a table of its own, or the column headers as one and the other rows as another. */
const isNextRow = (block: TableBlock, last?: HtmlBlock): last is TableBlock =>
  last?.kind === 'table' &&
  last.isRow &&
  block.sourceColumns === last.sourceColumns &&
  (block.isRow || (last.source.length === 1 && isHeaderRow(last.source[0]) && !isHeaderRow(block.source[0])));

/** Joins the tables that belong together, and finds out which columns their rows share. */
export function arrangeTables(blocks: HtmlBlock[]): HtmlBlock[] {
  const joined: HtmlBlock[] = [];
  const add = (block: HtmlBlock) => {
    const last = joined.at(-1);
    // A table with one column is often a frame around further tables.
    if (block.kind === 'table' && block.sourceColumns < 2) {
      block.source
        .flat()
        .flatMap((cell) => cell.blocks)
        .forEach(add);
    } else if (block.kind === 'table' && isNextRow(block, last)) {
      addAll(last.source, block.source);
      // Its rows may have been arranged without the new ones.
      last.columns = [];
      last.isRow = block.isRow;
    } else joined.push(block);
  };
  blocks.forEach(add);
  return joined.flatMap((block) =>
    block.kind === 'table' && block.columns.length === 0 ? arrange(block) : block,
  );
}
