import type { CDPSession, Page } from '@playwright/test';

import type { startSandbox } from '../sandbox/start.ts';

export interface Run {
  page: Page;
  protocol: CDPSession;
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
}

/** Milliseconds from the click until `selector` is rendered, measured with the page's own clock. */
export async function timed(page: Page, selector: string, action: () => Promise<unknown>): Promise<number> {
  await page.evaluate((target) => {
    const marks = window as unknown as { rendered?: number; started?: number };
    marks.rendered = undefined;
    addEventListener('click', () => (marks.started = performance.now()), { capture: true, once: true });
    const poll = () => {
      if (document.querySelector(target)) marks.rendered = performance.now();
      else requestAnimationFrame(poll);
    };
    requestAnimationFrame(poll);
  }, selector);
  await action();
  await page.waitForFunction(() => (window as unknown as { rendered?: number }).rendered !== undefined);
  return page.evaluate(() => {
    const { rendered = 0, started = 0 } = window as unknown as { rendered?: number; started?: number };
    return rendered - started;
  });
}

/**
 * The 95th-percentile frame time, in milliseconds, while a list scrolls at swipe speed (one screen height in
 * a third of a second).
 */
export async function p95FrameTime(page: Page, list: string): Promise<number> {
  // Move the mouse off the list: touch input has no hover.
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
