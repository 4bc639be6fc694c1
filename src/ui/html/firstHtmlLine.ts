import { textOf, textsIn } from './blocks';
import { isBlank } from './characters';
import { parseHtml } from './parseHtml';

/** Leaves out what is struck out, because a preview can't show that it is. */
const linesIn = (source: string): string[] =>
  textsIn(parseHtml(source))
    .flatMap(({ runs }) =>
      textOf({ kind: 'text', runs: runs.filter(({ isStruck }) => !isStruck) }).split('\n'),
    )
    .filter((line) => !isBlank(line))
    .map((line) => line.replace(/\s+/g, ' ').trim());

/** Most letters begin with a plain paragraph, which needs no parser unless a style sheet may hide it. */
const plainStart = /^\s*<p>([^<&]+)<\/p>(?![^]*<style)/i;

/** In characters: nearly always more than one line. */
const startLength = 2000;

/**
 * The first line of a document, for a preview. Of a long letter it parses only the start, and the style sheets that may hide
 * a part of it.
 */
export function firstHtmlLine(source: string): string {
  const [, paragraph = ''] = plainStart.exec(source) ?? [];
  if (!isBlank(paragraph)) return paragraph.replace(/\s+/g, ' ').trim();

  const endOfStyles = source.toLowerCase().lastIndexOf('</style>');
  const endOfTag = source.lastIndexOf('>', endOfStyles + startLength);
  const start = source.length < startLength ? source : source.slice(0, endOfTag + 1);
  const [first = '', second] = linesIn(start);
  // The last line may be incomplete.
  return second || start.length === source.length ? first : (linesIn(source)[0] ?? '');
}
