/** Query strings can contain member, drug or location data. */
export const stripQueryStrings = (text: string): string => text.replace(/(\S)\?[^\s"'<>]+/g, '$1');

const textOf = (value: unknown): string => {
  if (!value || value === true) return '';
  if (value instanceof Error) return value.message;
  const text = String(value);
  return text.startsWith('[object') ? '' : text;
};

/** Converts any thrown value to a message for analytics and monitoring. */
export const getErrorString = (failure: unknown = ''): string => stripQueryStrings(textOf(failure));
