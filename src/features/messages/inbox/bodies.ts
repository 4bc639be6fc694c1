import { firstHtmlLine } from '@ui/html/firstHtmlLine';

import type { MessageUi } from './types';

/** Computes a value when it is first needed, and keeps it for as long as its key lives. */
export function oncePer<Key extends object, Value>(compute: (key: Key) => Value): (key: Key) => Value {
  const values = new WeakMap<Key, Value>();
  return (key) => {
    const value = values.get(key) ?? compute(key);
    values.set(key, value);
    return value;
  };
}

export const previewOf = oncePer(({ body }: MessageUi) => (body === null ? null : firstHtmlLine(body)));

/** In lower case. The search box can't contain the line break, so no match spans subject and body. */
export const searchableTextOf = oncePer(({ subject, body }: MessageUi) =>
  `${subject}\n${body ?? ''}`.toLowerCase(),
);

const batchSize = 100;

/** Decodes the bodies in batches, so that no key press has to. Returns a function that cancels the rest. */
export function prepareSearch(messages: readonly MessageUi[]): () => void {
  const prepareFrom = (start: number) => {
    messages.slice(start, start + batchSize).forEach(searchableTextOf);
    if (start + batchSize < messages.length) timer = setTimeout(() => prepareFrom(start + batchSize));
  };
  let timer = setTimeout(() => prepareFrom(0));
  return () => clearTimeout(timer);
}
