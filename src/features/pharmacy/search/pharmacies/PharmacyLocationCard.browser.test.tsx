/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import '@app/memberTexts';
import { PharmacyLocationCard } from './PharmacyLocationCard';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

it('changes from an open pharmacy to a closed one in a page that the browser translates', async () => {
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const show = (isOpenNow: boolean) =>
    act(async () =>
      root.render(<PharmacyLocationCard hasHours isOpenNow={isOpenNow} openStatusDescription="8 - 9" />),
    );
  await show(true);
  expect(page.textContent).toMatch(/^Open.*8/);
  // Browsers replace each text node with an element that holds the translation.
  for (const node of [...page.querySelectorAll('*')].flatMap(({ childNodes }) => [...childNodes])) {
    if (!(node instanceof Text)) continue;
    node.replaceWith(Object.assign(document.createElement('font'), { textContent: node.data }));
  }
  await show(false);
  expect(page.textContent).toBe('Closed');
});
