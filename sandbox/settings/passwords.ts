import type { SandboxMember } from '../members/types.ts';

/** Every member's password until it is changed. The sign-in page shows it. */
export const initialPassword = 'Maple#Tree47';

const weekDays = /mon|tue|wed|thu|fri|sat|sun/i;
const months = /jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec/i;

const hasSequence = (password: string) => {
  const codes = [...password.toLowerCase()].map((character) => character.charCodeAt(0));
  return codes.some((code, at) =>
    [1, -1].some((step) => codes[at + 1] === code + step && codes[at + 2] === code + 2 * step),
  );
};

/** The error codes of the rules that a new password breaks. `history` lists passwords, the current one first. */
export const brokenRules = (
  password: string,
  member: SandboxMember,
  history: readonly string[],
): string[] => {
  const names = [member.firstName, member.lastName, member.id];
  const isBroken = {
    // The app checks these two before it sends a password, and has no texts for their codes.
    LENGTH: password.length < 8 || password.length > 64,
    COMPLEXITY: ![/[a-z]/, /[A-Z]/, /\d/].every((kind) => kind.test(password)),
    SEQ_CHARS_NOT_ALLOWED: hasSequence(password),
    REPEATED_CHARS_NOT_ALLOWED: /(.)\1\1/i.test(password),
    IS_NEW: history.slice(0, 3).includes(password),
    WEEK_DAY_ABBREVIATIONS: weekDays.test(password),
    MONTH_ABBREVIATIONS: months.test(password),
    CHARS_NOT_ALLOWED: /[^A-Za-z\d~!@#$%^&*(){}[\]]/.test(password),
    CANNOT_CONTAIN_OTHERS: names.some((name) => password.toLowerCase().includes(name.toLowerCase())),
  };
  return Object.entries(isBroken).flatMap(([code, broken]) => (broken ? code : []));
};
