import { type HtmlBlock, textOf, type Width } from './blocks';

/** These widths are in ems. */
export const columnGap = 1;
const markerWidth = 2;
/** Shorter lines don't wrap if there are several, so that they stay beside those of the next cell. */
const shortLine = 16;
/** Longer words may break. */
const longWord = 11;
/** The least for several words. */
const narrowText = 5;

const countOf = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** The approximate width of a line in bold, by the widths of the letters in the app's font. */
const widthOfLine = (line: string) =>
  0.2 +
  0.66 * line.length -
  0.3 * countOf(line, /[\s!,.:;'ijlIJ()-]/g) -
  0.17 * countOf(line, /[ftr/]/g) +
  0.12 * countOf(line, /[A-Z]/g) +
  0.33 * countOf(line, /[mwMW%@]/g) +
  0.45 * countOf(line, /[\u2e80-\uffff]/g);

/** Unlike `Math.max(...numbers)`, it also takes very long lists. */
export const maxOf = (numbers: number[]) => numbers.reduce((max, number) => Math.max(max, number), 0);

/** With the gaps between them. */
export const widthOfColumns = (columns: Width[]): Width => ({
  min: columns.reduce((total, { min }) => total + min + columnGap, -columnGap),
  max: columns.reduce((total, { max }) => total + max + columnGap, -columnGap),
});

export function widthOf(blocks: HtmlBlock[]): Width {
  const widths = blocks.map((block): Width => {
    if (block.kind === 'rule') return { min: 0, max: 0 };
    if (block.kind === 'table') return widthOfColumns(block.columns);
    if (block.kind === 'item') {
      const { min, max } = widthOf(block.blocks);
      return { min: min + markerWidth, max: max + markerWidth };
    }
    const lines = textOf(block).split('\n');
    const max = maxOf(lines.map(widthOfLine));
    if (lines.length > 1 && max < shortLine) return { min: max, max };
    const word = Math.min(maxOf(lines.flatMap((line) => line.split(/\s/)).map(widthOfLine)), longWord);
    return { min: Math.max(word, Math.min(max, narrowText)), max };
  });
  return {
    min: maxOf(widths.map(({ min }) => min)),
    max: maxOf(widths.map(({ max }) => max)),
  };
}
