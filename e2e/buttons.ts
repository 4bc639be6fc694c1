import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Waits until the button's sheet has stopped, because Playwright can press before a person would, and miss. */
export async function press(page: Page, name: string | RegExp) {
  const target = button(page, name);
  await target.evaluate(async (element) => {
    const movements = element.closest('.sheet')?.getAnimations() ?? [];
    await Promise.allSettled(movements.map(({ finished }) => finished));
  });
  await target.click();
}
