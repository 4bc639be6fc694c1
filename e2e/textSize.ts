import type { Page } from '@playwright/test';

/** Simulates the browser's font size setting, in percent. */
export const setTextSize = (page: Page, size: number) =>
  page.route('**/*', async (route) => {
    if (route.request().resourceType() !== 'document') return route.fallback();
    const response = await route.fetch();
    const body = (await response.text()).replace('<html', `<html style="font-size: ${size}%"`);
    return route.fulfill({ response, body });
  });

/** Finds words that continue on the next line because their container is too narrow. */
export const brokenWords = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const broken = new Set<string>();
    const root = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
    const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const node = texts.currentNode;
      if (!node.parentElement?.checkVisibility({ visibilityProperty: true })) continue;
      if (node.parentElement.closest('[inert]')) continue;
      // A line may end after a hyphen or a slash.
      for (const { 0: word, index } of (node.textContent ?? '').matchAll(
        /[^\s/\u200b\u2010-\u2014-]+[/-]?/g,
      )) {
        const range = document.createRange();
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        const lines = new Set(
          [...range.getClientRects()].filter((box) => box.width > 1).map((box) => Math.round(box.top)),
        );
        if (lines.size > 1) broken.add(word);
      }
    }
    return [...broken];
  });
