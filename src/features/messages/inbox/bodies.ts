import { oncePer } from '@core/utils/oncePer';
import { firstHtmlLine } from '@ui/html/firstHtmlLine';

import type { MessageUi } from './types';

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
