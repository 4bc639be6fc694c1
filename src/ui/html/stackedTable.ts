import {
  addAll,
  type HtmlBlock,
  isAll,
  isText,
  type TableBlock,
  type TableCell,
  textOf,
  type TextRun,
} from './blocks';

const textIn = ({ blocks }: TableCell) => blocks.filter(isText).map(textOf).join(' ').trim();

const isNumber = (cell: TableCell) => /\d/.test(textIn(cell)) && !/[a-z\u00c0-\uffff]{3}/i.test(textIn(cell));

const isMoney = (cell: TableCell) => /[$€]\s*\d|\d[.,]\d\d\b/.test(textIn(cell));

/** Unlike a year or a tier, this is rarely the name of a column. */
const isAmount = (cell: TableCell) => /[$€]\s*\d|\d[.,/] ?\d|\d{5}/.test(textIn(cell));

const filledCells = (row: TableCell[]) =>
  row.filter(({ blocks, isContinued }) => blocks.length > 0 && !isContinued);

const isBold = (row: TableCell[]) =>
  row.every(({ blocks }) => blocks.every((block) => isText(block) && isAll(block, 'isBold')));

/** Without marked header cells, a row may still name the columns. If in doubt, it is taken for data. */
function guessHeader(rows: TableCell[][], columnCount: number): TableCell[][] {
  const start = rows.findIndex(
    (row) => 2 * row.filter(({ from, to }) => to - from === 1).length > columnCount,
  );
  if (start < 0) return [];
  const [above, first] = [rows[start - 1], rows[start]];
  // Names of several columns each, with those of the single columns below.
  const isGrouped =
    above?.some(({ from, to }) => to - from > 1) && (isBold(above) || above[0].blocks.length === 0);
  const names = filledCells(first);
  const isDistinct = isGrouped || new Set(names.map(textIn)).size === names.length;
  const valuesBelow = names.map(({ from }) =>
    rows.slice(start + 1).flatMap((row) => filledCells(row).filter((cell) => cell.from === from)),
  );
  const isMostlyNumbers = (values: TableCell[]) =>
    values.length > 0 && 2 * values.filter(isNumber).length >= values.length;
  const hasNumbers = valuesBelow.filter(isMostlyNumbers).length > 1;
  const hasEmptyColumn = valuesBelow.some((values) => values.length === 0);
  if (!isDistinct || names.some(isAmount) || (hasEmptyColumn && !hasNumbers)) return [];

  // Labels and values in turn.
  const isPairs = !valuesBelow.some((values, x) => x % 2 === 0 && isMostlyNumbers(values));
  const isHeader = isBold(first) || first[0].blocks.length === 0 || (hasNumbers && !isPairs);
  if (!isHeader) return [];
  return isGrouped ? [above, first] : [first];
}

/** The rows that name the columns, at the top or above a further part of the table. */
function findHeaders(rows: TableCell[][], columnCount: number): TableCell[][] {
  // A first cell that spans columns is a title.
  const isMarked = (row: TableCell[]) =>
    row[0].to === 1 && filledCells(row).every(({ isHeader }) => isHeader);
  const end = rows.findLastIndex((row) => !isMarked(row));
  const marked = rows.filter(
    (row, y) =>
      isMarked(row) &&
      y < end &&
      !row.some((cell) => isMoney(cell) && isNumber(cell)) &&
      !(y > 0 && filledCells(row).slice(1).every(isNumber)),
  );
  return marked.length > 0 ? marked : guessHeader(rows, columnCount);
}

/** The date of several services stands at each of them, but not their total. */
const isRepeated = (cell: TableCell) => !isMoney(cell) && !textIn(cell).includes('\n');

const emptyValue: HtmlBlock = { kind: 'text', runs: [{ text: '–' }] };

const labelOf = (names: TextRun[]): TextRun[] => {
  const last = names.at(-1);
  if (!last) return [];
  const end = { ...last, text: last.text.replace(/\s*:?\s*$/, '') };
  return [...names.slice(0, -1), end, { text: ': ' }].map((run) => ({ ...run, isBold: true }));
};

/** For a narrow screen: each row as lines of labels and values. */
export function stackRows({ rows, columns }: TableBlock): HtmlBlock[] {
  const headers = new Set(
    findHeaders(
      rows.filter((row) => filledCells(row).length > 1),
      columns.length,
    ),
  );
  let names: TextRun[][] = columns.map(() => []);
  return rows.flatMap((row, y) => {
    if (headers.has(row)) {
      if (!headers.has(rows[y - 1])) names = columns.map(() => []);
      for (const { blocks, from, to } of filledCells(row)) {
        const runs = blocks.filter(isText).flatMap((block) => block.runs);
        for (const name of names.slice(from, to))
          addAll(name, name.length > 0 ? [{ text: ' ' }, ...runs] : runs);
      }
      return [];
    }

    const parts: HtmlBlock[] = [];
    const isTitle = filledCells(row).length === 1;
    const isFilled = ({ blocks }: TableCell) => blocks.length > 0;
    const [start, end] = [row.findIndex(isFilled), row.findLastIndex(isFilled)];
    const isNamed = names.some((name) => name.length > 0);
    for (const [x, cell] of row.entries()) {
      const { from, to } = cell;
      if (cell.isContinued && !isRepeated(cell)) continue;
      // Without names, only its place tells what a value belongs to.
      const isGap = !isNamed && !isFilled(cell) && x > start && x < end;
      const blocks = isGap ? [emptyValue] : cell.blocks;
      if (blocks.length === 0) continue;
      const [first, ...others] = blocks;
      const runs = to - from > 1 || (isTitle && from === 0) ? [] : labelOf(names[from]);
      if (isText(first)) addAll(runs, first.runs);
      const last = parts.at(-1);
      const isLine = runs.length > 0 && runs.every(({ text }) => !text.includes('\n'));
      if (isLine && last && isText(last)) {
        parts[parts.length - 1] = { kind: 'text', runs: [...last.runs, { text: '\n' }, ...runs] };
      } else if (runs.length > 0) parts.push({ kind: 'text', runs });
      addAll(parts, isText(first) ? others : blocks);
    }
    return parts;
  });
}
