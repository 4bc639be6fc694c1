import type { CDPSession, Locator, Page } from '@playwright/test';

import type { startSandbox } from '../sandbox/start.ts';

export interface Run {
  page: Page;
  protocol: CDPSession;
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
}

export interface Metric {
  name: string;
  unit: string;
  /** The performance budget. */
  limit?: number;
}

/** Each file in `scenarios/` exports one. A run yields one value per metric; the report shows the median. */
export interface Scenario<Name extends string = string> {
  metrics: Record<Name, Metric>;
  run: (run: Run) => Promise<Record<Name, number>>;
}

export const scenario = <Name extends string>(definition: Scenario<Name>) => definition;

/** Resolves with the page's clock once `selector` matches and that frame has been painted. */
export const paintTime = (page: Page, selector: string): Promise<number> =>
  page.evaluate(
    (target) =>
      new Promise<number>((resolve) => {
        const poll = () => {
          if (!document.querySelector(target)) return void requestAnimationFrame(poll);
          // A message posted from an animation frame is handled after that frame's paint.
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now());
          port2.postMessage(null);
        };
        requestAnimationFrame(poll);
      }),
    selector,
  );

/** Milliseconds from the click or key press until `selector` is painted. */
export async function timed(page: Page, selector: string, action: () => Promise<unknown>): Promise<number> {
  const start = await page.evaluateHandle(() => {
    const mark = { time: 0 };
    const note = () => (mark.time ||= performance.now());
    for (const type of ['click', 'keydown']) addEventListener(type, note, { capture: true, once: true });
    return mark;
  });
  const [painted] = await Promise.all([paintTime(page, selector), action()]);
  return painted - (await start.evaluate(({ time }) => time));
}

/** Like `timed`, for a button in the sign-in window: milliseconds from its click until the app paints `selector`. */
export async function timedFromPopup(page: Page, selector: string, button: Locator): Promise<number> {
  // The window is gone by then, so it leaves the time in the storage that it shares with the app.
  await button.evaluate((element) =>
    element.addEventListener('click', () => localStorage.setItem('clickedAt', String(Date.now()))),
  );
  const [painted] = await Promise.all([paintTime(page, selector), button.click()]);
  const clicked = await page.evaluate(() => {
    const time = localStorage.getItem('clickedAt');
    if (!time) throw new Error('The click was not recorded.');
    return performance.now() - (Date.now() - Number(time));
  });
  return painted - clicked;
}

/** Milliseconds from the end of the last response whose URL contains `path` until `selector` is painted. */
export async function afterResponse(
  page: Page,
  path: string,
  selector: string,
  action: () => Promise<unknown>,
): Promise<number> {
  await page.evaluate(() => performance.clearResourceTimings());
  const [painted] = await Promise.all([paintTime(page, selector), action()]);
  return page.evaluate(
    ([part, end]) => {
      const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const entry = entries.findLast(({ name, responseEnd }) => name.includes(part) && responseEnd <= end);
      if (!entry) throw new Error(`Nothing was requested from ${part}.`);
      return end - entry.responseEnd;
    },
    [path, painted] as const,
  );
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

/** Opens the app, signs a member in and waits until the dashboard is idle. */
export async function signIn({ page, sandbox }: Run, member: RegExp): Promise<void> {
  await page.goto(sandbox.url);
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  await (await opening).getByRole('button', { name: member }).click();
  await page.getByRole('tablist').waitFor();
  await page.waitForTimeout(3000);
}
