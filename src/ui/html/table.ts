import {
  addAll,
  type HtmlBlock,
  isFilled,
  isName,
  isText,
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

/** No letter needs more. Damaged or hostile ones would take minutes. */
const maxColumns = 200;

export const cellOf = (blocks: HtmlBlock[]): SourceCell => ({ blocks, columnSpan: 1, rowSpan: 1 });

/** Without borders, an empty place would look as if the value above it weren't for this row, too. */
const ditto: TextBlock = { kind: 'text', runs: [{ text: '″' }] };

/** Figures, ticks, or labels that end with a colon. */
function isList(lines: TextBlock[]): boolean {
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
  // Most rows of a long table are ready here.
  const hasLines = row.some(
    ({ blocks }) => blocks.length > 1 || blocks.some((block) => isText(block) && /\n/.test(textOf(block))),
  );
  if (!hasLines || row.some(({ blocks, rowSpan }) => rowSpan > 1 || !blocks.every(isText))) return [row];

  const cells = row.map(({ blocks }) => blocks.filter(isText).flatMap(linesOf));
  const filled = cells.filter((lines) => lines.some(isFilled));
  const lists = filled.filter((lines) => lines.length > 1);
  const singles = filled.filter((lines) => lines.length === 1).map(([line]) => textOf(line));
  const count = maxOf(cells.map((lines) => lines.length));
  const isEven = lists.length > 1 && lists.every((lines) => lines.length === count);
  // A sum is for all lines together, so these can't have rows of their own.
  if (!isEven || !lists.some(isList) || singles.some(hasAmount)) return [row];
  return Array.from({ length: count }, (_, y) =>
    row.map((cell, x) => {
      // A single line, such as the number of the claim, is for each of them.
      const [first, ...others] = cells[x];
      const isSingle = y > 0 && others.length === 0 && first && isFilled(first);
      return { ...cell, blocks: isSingle ? [ditto] : cells[x].slice(y, y + 1) };
    }),
  );
}

type Grid = (SourceCell | undefined)[][];

/** Puts each cell in all the places that it covers. Empty for a damaged table. */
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

/** The columns in which a text starts. The others are only there for the layout. */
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
        // The cells of the first row are headings.
        const isValue = cell !== grid[0][x] && content.length === 1 && isText(content[0]);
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

/** Returns the content alone if nothing stands side by side, since such a table only arranges the page. */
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

/** Bold cells beside empty ones are rather a title. */
const namesColumns = (row: SourceCell[]) =>
  row.length > 2 && row.every((cell) => cell.isHeader || (cell.blocks.length > 0 && isName(cell)));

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
    // The rows of a table may be further tables, in a frame around them.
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
