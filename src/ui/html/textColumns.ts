import {
  addAll,
  type HtmlBlock,
  linesOf,
  sliceText,
  type SourceCell,
  type TextBlock,
  textOf,
} from './blocks';
import { narrowSpaces } from './characters';
import { cellOf, tableOf } from './table';

/** The first and last character of a column or a word. */
interface Range {
  from: number;
  to: number;
}

const rangesOf = (text: string, pattern: RegExp): Range[] =>
  [...text.matchAll(pattern)].map((match) => ({ from: match.index, to: match.index + match[0].length }));

/** Within a column, words are one space apart. */
const columnsIn = (text: string) => rangesOf(text, /\S+( \S+)*/g);
const wordsIn = (text: string) => rangesOf(text, /\S+/g);

/** A longer line is no row of a table. */
const maxLength = 1000;
/** Two spaces after a sentence are no gap between columns. */
const hasGap = (text: string) => text.length < maxLength && /\S\s{3,}\S|[^\s.?!]\s{2}\S/.test(text);

/** A line of dashes above or below the columns. */
const isRuler = (text: string) => /^\s*[-=_]{2}[-=_\s]*$/.test(text);

/** Puts two lines on top of each other, so that only the gaps that they share remain. */
const overlay = (a: string, b: string) =>
  Array.from({ length: Math.max(a.length, b.length) }, (_, x) => a[x]?.trim() || b[x]?.trim() || ' ').join(
    '',
  );

const overlap = (a: Range, b: Range) => Math.min(a.to, b.to) - Math.max(a.from, b.from);

/** Puts each word into the column that it shares most with, since amounts can be wider than their ruler. */
function cellsOf(line: TextBlock, columns: Range[], isHeader: boolean): SourceCell[] {
  const words = wordsIn(textOf(line));
  const cells = columns.map((): Range[] => []);
  for (const word of words) {
    const shared = columns.map((column) => overlap(column, word));
    cells[shared.indexOf(Math.max(...shared))].push(word);
  }
  const textFrom = (part: Range[]) => [sliceText(line, part.at(0)?.from ?? 0, part.at(-1)?.to ?? 0)];
  // A remark between the rows.
  const isRemark = !hasGap(textOf(line)) && cells.filter((part) => part.length > 0).length > 1;
  if (isRemark) return [{ ...cellOf(textFrom(words)), columnSpan: columns.length }];
  return cells.map((part) => ({ ...cellOf(textFrom(part)), isHeader }));
}

/** The columns that the lines from `start` share, and where these lines end. */
function findTable(texts: string[], start: number): { columns: Range[]; end: number } {
  let overlaid = '';
  let ruler: Range[] = [];
  let end = start;
  for (; end < texts.length; end += 1) {
    const text = texts[end];
    if (isRuler(text)) {
      if (wordsIn(text).length > ruler.length) ruler = wordsIn(text);
      continue;
    }
    // Blank and indented lines may belong to the columns of others.
    if (!hasGap(text) && (end === start || /^\S/.test(text))) break;
    if (!text.trim() && !texts[end - 1].trim()) break;
    // A line that doesn't belong to the table fills the gaps between its columns. A long value may fill some of them, but
    // not after a blank line, where another table may start.
    const next = hasGap(text) ? overlay(overlaid, text) : overlaid;
    const most = Math.max(columnsIn(overlaid).length, columnsIn(text).length);
    const isNewPart = end > start && !texts[end - 1].trim();
    if (columnsIn(next).length < Math.max(2, isNewPart ? most : most / 2)) break;
    overlaid = next;
  }
  const columns = columnsIn(overlaid);
  return { columns: ruler.length > columns.length ? ruler : columns, end };
}

function splitRows(lines: TextBlock[], columns: Range[]): SourceCell[][] {
  const texts = lines.map(textOf);
  // The names of the columns stand above their ruler.
  const ruler = texts.findIndex(isRuler);
  const hasNames = !/\d/.test(texts.slice(0, ruler).join(''));
  return lines.flatMap((line, index) =>
    isRuler(texts[index]) ? [] : [cellsOf(line, columns, hasNames && index < ruler)],
  );
}

function splitText(block: TextBlock): HtmlBlock[] {
  const lines = linesOf(block);
  const texts = lines.map(textOf);
  const result: HtmlBlock[] = [];
  let plain: TextBlock | undefined;
  for (let start = 0; start < lines.length;) {
    const { columns, end } = findTable(texts, start);
    if (texts.slice(start, end).filter(hasGap).length > 1) {
      result.push(tableOf(splitRows(lines.slice(start, end), columns)));
      plain = undefined;
      start = end;
    } else {
      const runs = lines[start].runs.map((run) => ({ ...run, text: narrowSpaces(run.text) }));
      if (plain) addAll(plain.runs, [{ text: '\n' }, ...runs]);
      else {
        plain = { kind: 'text', runs };
        result.push(plain);
      }
      start += 1;
    }
  }
  return result;
}

const isPlainText = (block?: HtmlBlock): block is TextBlock =>
  block?.kind === 'text' && block.runs.some((run) => run.isPlainText);

/** Turns columns that are made with spaces, as in plain text, into tables. */
export function findColumns(blocks: HtmlBlock[]): HtmlBlock[] {
  const joined: HtmlBlock[] = [];
  let wasRow = false;
  for (const block of blocks) {
    const last = joined.at(-1);
    // Each line may be a paragraph of its own.
    const isRow = isPlainText(block) && hasGap(textOf(block));
    if (isRow && wasRow && isPlainText(last)) addAll(last.runs, [{ text: '\n' }, ...block.runs]);
    else joined.push(block);
    wasRow = isRow;
  }
  return joined.flatMap((block) => (isPlainText(block) ? splitText(block) : block));
}
