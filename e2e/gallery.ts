import { test as base } from '@playwright/test';

import { startSandbox } from '../sandbox/start.ts';
import { galleryFolder } from '../scripts/browserBuild.ts';

import { setTextSize } from './textSize.ts';

interface Gallery {
  /** The component groups listed on the gallery's index page. */
  groups: () => Promise<string[]>;
  open: (group: string) => Promise<void>;
}

export const test = base.extend<{ textSize: number; gallery: Gallery }, { url: string }>({
  textSize: [100, { option: true }],

  url: [
    // eslint-disable-next-line no-empty-pattern -- Playwright requires a destructuring pattern
    async ({}, provide) => {
      const server = await startSandbox(0, { siteFolder: galleryFolder });
      await provide(server.url);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  gallery: async ({ page, url, textSize }, provide) => {
    if (textSize !== 100) await setTextSize(page, textSize);
    const open = async (group: string) => {
      await page.goto(`${url}/${group}`);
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
