/** Addresses in error texts: their query parts can name a member, a drug or a place. */
const addressQueries = /((?:[a-z][a-z\d+.-]*:\/)?\/[^\s?#]*)\?[^\s"'<>]*/gi;

export const withoutQueries = (text: string): string => text.replace(addressQueries, '$1');

const textOf = (value: unknown): string => {
  if (!value || value === true) return '';
  if (value instanceof Error) return value.message;
  const text = String(value);
  return text.startsWith('[object') ? '' : text;
};

/** What analytics and monitoring are told of a failure of any kind. */
export const getErrorString = (failure: unknown = ''): string => withoutQueries(textOf(failure));
