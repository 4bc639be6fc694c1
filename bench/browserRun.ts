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

/**
 * The 95th-percentile frame, in milliseconds, while a list scrolls a screen's height in a third of a second, as
 * under a thumb.
 */
export async function slowestFrame(page: Page, list: string): Promise<number> {
  // A thumb hovers over nothing.
  await page.mouse.move(0, 0);
  return page.evaluate(async (selector) => {
    const canScroll = (node: Element) =>
      node.scrollHeight > node.clientHeight && /auto|scroll/.test(getComputedStyle(node).overflowY);
    const scroller = [...document.querySelectorAll(`${selector}, ${selector} *`)].find(canScroll)!;
    const frames: number[] = [];
    let last = await new Promise<number>(requestAnimationFrame);
    for (let frame = 0; frame < 300; frame += 1) {
      scroller.scrollTop += 40;
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    }
    return frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.95)];
  }, list);
}

export async function signIn(page: Page, member: RegExp): Promise<void> {
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  await (await opening).getByRole('button', { name: member }).click();
}
