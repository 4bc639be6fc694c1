import { test as base, type Page } from '@playwright/test';

import { startSandbox } from '../sandbox/start.ts';
import { galleryFolder } from '../scripts/browserBuild.ts';

interface Gallery {
  /** The groups of components, as the page lists them. */
  groups: () => Promise<string[]>;
  open: (group: string) => Promise<void>;
}

/** As if the member had set another text size in the browser, in per cent. */
const setTextSize = (page: Page, size: number) =>
  page.route('**/*', async (route) => {
    if (route.request().resourceType() !== 'document') return route.fallback();
    const response = await route.fetch();
    const body = (await response.text()).replace('<html', `<html style="font-size: ${size}%"`);
    return route.fulfill({ response, body });
  });

export const test = base.extend<{ textSize: number; gallery: Gallery }, { address: string }>({
  textSize: [100, { option: true }],

  address: [
    // eslint-disable-next-line no-empty-pattern -- the runner reads the names out of this pattern
    async ({}, provide) => {
      const server = await startSandbox(0, { siteFolder: galleryFolder });
      await provide(server.address);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  gallery: async ({ page, address, textSize }, provide) => {
    if (textSize !== 100) await setTextSize(page, textSize);
    const open = async (group: string) => {
      await page.goto(`${address}/${group}`);
      await page.getByRole('heading', { level: 1 }).filter({ visible: true }).waitFor();
    };
    const groups = async () => {
      await open('');
      const links = page.getByRole('main').getByRole('button');
      await links.first().waitFor();
      return links.allTextContents();
    };
    await provide({ groups, open });
  },
});
