import type { Page } from '@playwright/test';

/** Starts to add up layout shifts, and returns a function that reads the total. */
export async function watchLayoutShift(page: Page): Promise<() => Promise<number>> {
  const shift = await page.evaluateHandle(() => {
    const sum = { total: 0 };
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries())
        sum.total += (entry as PerformanceEntry & { value: number }).value;
    }).observe({ type: 'layout-shift' });
    return sum;
  });
  return async () => {
    // Shifts are reported after the frame that shows them.
    await page.waitForTimeout(500);
    return shift.evaluate(({ total }) => total);
  };
}
