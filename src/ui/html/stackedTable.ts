import {
  addAll,
  type HtmlBlock,
  isHeaderLike,
  isTextBlock,
  type TableBlock,
  type TableCell,
  textOf,
  type TextRun,
  textsIn,
} from './blocks';
import { hasAmount, hasLetter } from './characters';

const textIn = ({ blocks }: TableCell) => textsIn(blocks).map(textOf).join(' ').trim();

/** Dates, codes and amounts, but no "Tier 1". */
const isFigure = (cell: TableCell) => /\d/.test(textIn(cell)) && !hasLetter(textIn(cell));

const isMoney = (cell: TableCell) => isFigure(cell) && hasAmount(textIn(cell));

/** A date, a code or an amount, which a column header never contains, unlike "2026" or "30 days". */
const hasRecordData = (cell: TableCell) => /[$€]\s*\d|\d[\d/.,-]{4}/.test(textIn(cell));

const hasContent = ({ blocks }: TableCell) => blocks.length > 0;

const hasLines = (cell: TableCell) => cell.blocks.length > 1 || textIn(cell).includes('\n');

/** A title or a remark across the columns. */
const isSpanning = ([first, ...others]: TableCell[]) => first.to > 1 && !others.some(hasContent);

/** The kind of a row's content. The rows of a table have the same, and a heading among them has another. */
const kindOf = (row: TableCell[]) =>
  row.some(isFigure) ? 'figures' : row.some((cell) => /\d/.test(textIn(cell))) ? 'numbers' : 'words';

/**
 * Whether words stand above a row of figures. In bold they name the columns, and otherwise only if the first column has
 * figures, too: "Paid, Denied, Pending" above amounts may also be the first row.
 */
function isAboveFigures(names: TableCell[], values: TableCell[][]): boolean {
  const figures = values.find((row) => row.filter(isFigure).length > 2);
  return (
    !!figures &&
    (names.every(isHeaderLike) || isFigure(figures[0])) &&
    !figures.slice(1).some((cell) => hasContent(cell) && isHeaderLike(cell) && !isFigure(cell))
  );
}

/**
 * Whether each value stands in a column of its own. Only the label of a sum, such as "Total", may cover several: then the
 * others are amounts.
 */
const isRegular = ([first, ...others]: TableCell[]) =>
  !first.isContinued &&
  others.every(({ from, to, isContinued }) => to - from === 1 && !isContinued) &&
  (first.to === 1 || others.every((cell) => isMoney(cell) || !hasContent(cell)));

/** The content of a cell in one line. */
const lineIn = ({ blocks }: TableCell): TextRun[] =>
  textsIn(blocks)
    .flatMap(({ runs }, index) => (index > 0 ? [{ text: ' ' }, ...runs] : runs))
    .map((run) => ({ ...run, text: run.text.replace(/\n/g, ' ') }));

function labelOf(name: TableCell): TextRun[] {
  const runs = lineIn(name);
  const last = runs.pop();
  if (!last) return [];
  const end = { ...last, text: last.text.replace(/\s*:?\s*$/, '') };
  return [...runs, end, { text: ': ' }].map((run) => ({ ...run, isBold: true }));
}

const dash: HtmlBlock = { kind: 'text', runs: [{ text: '–' }] };

/** Outside its column, an empty cell would go unnoticed. */
const withDash = (cell: TableCell): TableCell =>
  hasContent(cell) || cell.isContinued ? cell : { ...cell, blocks: [dash] };

/** Adds a cell to the text of its row, or below that if it contains a list or a table. */
function addCell(parts: HtmlBlock[], label: TextRun[], blocks: HtmlBlock[]) {
  const isLines = blocks.every(isTextBlock);
  const lines = isLines ? blocks.flatMap(({ runs }, y) => (y > 0 ? [{ text: '\n' }, ...runs] : runs)) : [];
  const runs = [...label, ...lines];
  const last = parts.at(-1);
  if (last && isTextBlock(last)) {
    parts[parts.length - 1] = { kind: 'text', runs: [...last.runs, { text: '\n' }, ...runs] };
  } else if (runs.length > 0) parts.push({ kind: 'text', runs });
  if (!isLines) addAll(parts, blocks);
}

/** Whether it is certain that a row names the columns of the values below it. */
function isCertainHeader(
  names: TableCell[],
  values: TableCell[][],
  { columns, rows, source }: TableBlock,
): boolean {
  // With two columns, the rows are often labels and values, and the first row has a title for each.
  const isComplete =
    columns.length > 2 && names.length === columns.length && names.slice(1).every(hasContent);
  const isMarked = names.every(({ isHeader }) => isHeader) || isAboveFigures(names, values);
  if (!isComplete || !isMarked || names.some(hasRecordData) || !values.every(isRegular)) return false;

  // Each line of a header may name a line of the cells below it, which `splitLines` may have turned into rows.
  const hasPairs = rows.length > source.length || (names.some(hasLines) && values.flat().some(hasLines));
  // Another header further down: a row that repeats a name, has only names, or differs in kind.
  const hasOtherNames =
    values.flat().some((cell) => hasContent(cell) && textIn(cell) === textIn(names[cell.from])) ||
    values.some((row) => row.every(isHeaderLike) && !row.some(isMoney)) ||
    new Set(values.map(kindOf)).size !== 1;
  return !hasPairs && !hasOtherNames;
}

/**
 * Lists each row as lines of "label: value", for a table that doesn't fit. Returns nothing unless it is certain what names the
 * columns, since a wrong label is worse than small text.
 */
export function stackRows(table: TableBlock): HtmlBlock[] | undefined {
  const { rows } = table;
  // With a single row, there are no columns to name.
  if (rows.filter((row) => !isSpanning(row)).length < 2)
    return rows.flat().flatMap(({ blocks, isContinued }) => (isContinued ? [] : blocks));

  const start = rows.findIndex((row) => row.slice(1).some(hasContent));
  const header = rows[start] ?? [];
  const textOfRow = (row: TableCell[]) => row.map(textIn).join('|');
  // The header may be repeated for each page or patient.
  const isRepeated = (row: TableCell[]) => textOfRow(row) === textOfRow(header);
  const values = rows.slice(start).filter((row) => !isSpanning(row) && !isRepeated(row));
  if (!isCertainHeader(header, values, table)) return undefined;

  return rows.flatMap((row, y) => {
    if (y < start || isSpanning(row)) return row[0].blocks;
    // If the first column names the rows, its header is a title for those that follow.
    if (isRepeated(row)) return isFigure(values[0][0]) ? [] : row[0].blocks;
    // Words in the first column name the row. They get no label, because "Date: Total" would be wrong.
    const isNamed = !isFigure(row[0]);
    const parts: HtmlBlock[] = [];
    for (const cell of row) {
      const label = isNamed && cell.from === 0 ? [] : labelOf(header[cell.from]);
      // Empty cells at the start of a row usually mean "same as above".
      if (hasContent(cell) || parts.length > 0) addCell(parts, label, withDash(cell).blocks);
    }
    return parts;
  });
}

/** Whether a cell is a section of the page rather than a value. */
const isSection = ({ blocks }: TableCell) => blocks.length > 2 || !blocks.every(isTextBlock);

/** Each row as one text, "Lab | $9.00 | –", for a table that doesn't fit and whose columns have no certain names. */
export function joinCells({ rows, columns }: TableBlock): HtmlBlock[] {
  const contentOf = (cells: TableCell[]) =>
    cells.flatMap(({ blocks, isContinued }) => (isContinued ? [] : blocks));
  // Sections that stand side by side are listed one after the other, each below its title.
  if (
    rows.slice(1).every((row) => row.length > 1 && row.every((cell) => isSection(cell) || !hasContent(cell)))
  )
    return columns.flatMap((_, x) => contentOf(rows.flat().filter(({ from }) => from === x)));

  return rows.flatMap((row) => {
    if (isSpanning(row)) return contentOf(row);
    const cells = row.map(withDash);
    if (cells.some(isSection)) return contentOf(cells);
    const runs = cells.flatMap((cell): TextRun[] => [
      ...lineIn(cell),
      // A cell that spans columns counts as several.
      { text: ' | '.repeat(cell.to - cell.from) },
    ]);
    return { kind: 'text', runs: runs.slice(0, -1) };
  });
}
