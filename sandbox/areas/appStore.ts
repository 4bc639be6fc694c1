import { html } from 'hono/html';

import { page } from '../pages/page.ts';

import type { ServiceArea } from './area.ts';

/** Placeholder store page that a forced update opens in development builds. */
export const appStore: ServiceArea = (app) => {
  app.get('/store', (c) =>
    c.html(
      page({
        title: 'App store',
        content: html`<h1>App store</h1>
          <p>Here a member would find the newest version of the application.</p>`,
      }),
    ),
  );
};
