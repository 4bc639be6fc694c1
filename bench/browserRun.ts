import type { CDPSession, Page } from '@playwright/test';

import type { startSandbox } from '../sandbox/start.ts';

export interface Run {
  page: Page;
  protocol: CDPSession;
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
}

/** Milliseconds until the page has drawn what the action leads to, as the page's own clock tells it. */
export async function timed(page: Page, selector: string, action: () => Promise<unknown>): Promise<number> {
  await page.evaluate((wanted) => {
    const marks = window as unknown as { drawn?: number; started?: number };
    marks.drawn = undefined;
    addEventListener('click', () => (marks.started = performance.now()), { capture: true, once: true });
    const look = () => {
      if (document.querySelector(wanted)) marks.drawn = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, selector);
  await action();
  await page.waitForFunction(() => (window as unknown as { drawn?: number }).drawn !== undefined);
  return page.evaluate(() => {
    const { drawn = 0, started = 0 } = window as unknown as { drawn?: number; started?: number };
    return drawn - started;
  });
}

export async function signIn(page: Page, member: RegExp): Promise<void> {
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  await (await opening).getByRole('button', { name: member }).click();
}
