/** Spaces, and characters that only tell where a line may break. */
export const isBlank = (text: string): boolean => !/[^\s\u00ad\u034f\u200b-\u200f\u2060]/.test(text);

export const hasAmount = (text: string): boolean => /[$€]|\d[.,]\d\d\b/.test(text);

/** False for dashes, ticks and other signs. */
export const hasLetter = (text: string): boolean => /[a-z\u00c0-\u1fff\u3000-\uffff]/i.test(text);

/** Shortens the runs of spaces that lay out a line. On a phone they would make it wrap. */
export const narrowSpaces = (text: string): string => text.replace(/[ \u00a0]{4,}/g, '\u00a0\u00a0 ');

/** Phones have no tab stops. The additional space separates a column that ends just before the next one. */
export const expandTabs = (text: string): string =>
  text.replace(/([^\t\n]*)(\t?)/g, (_, start: string, tab: string) =>
    tab ? `${start.padEnd(8 * Math.floor(start.length / 8 + 1))} ` : start,
  );

/** For footnote marks: in plain digits they would look like a part of the amount before them. */
export function toSuperscript(text: string): string {
  if (/\d{3}/.test(text)) return text;
  const [plain, raised] = ['0123456789()+-abcde', '⁰¹²³⁴⁵⁶⁷⁸⁹⁽⁾⁺⁻ᵃᵇᶜᵈᵉ'];
  // There are no superscripts for the letters of a word, such as "note 1".
  const marks = /[a-z]{2}|[f-z]/i.test(text) ? /\d/g : /[\d()+\-a-e]/g;
  return text.replace(marks, (mark) => raised[plain.indexOf(mark)]);
}

/** Word processors write ticks and boxes as letters in the Wingdings font, which phones don't have. */
export function readWingdings(text: string): string {
  const [letters, symbols] = ['¨oqþýxüûàèJ§lnØv', '☐☐☐☑☒☒✓✗→→☺▪●■••'];
  return text.replace(/\S/g, (letter) => {
    const code = letter.charCodeAt(0);
    const index = letters.indexOf(code < 0xf000 ? letter : String.fromCharCode(code - 0xf000));
    return symbols[index] ?? letter;
  });
}

/** The number that an attribute starts with. */
export const readNumber = (text = ''): number | undefined =>
  /^\s*-?\d/.test(text) ? parseInt(text, 10) : undefined;

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
const romanNumbers = 'I II III IV V VI VII VIII IX X XI XII XIII XIV XV'.split(' ');

/** The number or bullet of a list item. */
export function markerOf(listStyle: string, count: number): string {
  if (listStyle.includes('none')) return '';
  const [type] = /decimal|alpha|latin|roman/.exec(listStyle) ?? [];
  if (!type) return '•';
  const names = type === 'decimal' ? [] : type === 'roman' ? romanNumbers : letters;
  const text = names[count - 1] ?? String(count);
  return `${listStyle.includes('lower') ? text.toLowerCase() : text}.`;
}
