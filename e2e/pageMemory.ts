import type { Page } from '@playwright/test';

/** Everything the page can persist in the browser. */
export const storedIn = (page: Page) =>
  page.evaluate(async () =>
    JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      await indexedDB.databases(),
      await caches.keys(),
      history.state,
      location.href,
    ]),
  );

/** A heap snapshot, with every string still retained by the store, caches, closures or screens. */
export const heapSnapshot = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  const parts: string[] = [];
  devTools.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => parts.push(chunk));
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  await devTools.detach();
  return parts.join('');
};
