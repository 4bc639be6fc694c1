/** The query part of an address can name a member, a drug or a place. */
export const withoutQueries = (text: string): string => text.replace(/(\S)\?[^\s"'<>]+/g, '$1');

const textOf = (value: unknown): string => {
  if (!value || value === true) return '';
  if (value instanceof Error) return value.message;
  const text = String(value);
  return text.startsWith('[object') ? '' : text;
};

/** What analytics and monitoring are told of a failure of any kind. */
export const getErrorString = (failure: unknown = ''): string => withoutQueries(textOf(failure));
