import { html } from 'hono/html';

import { page } from '../pages/page.ts';
import { pdfResponse } from '../pdf.ts';

import type { ServiceArea } from './area.ts';

/** Where the sandbox serves its stand-in for a page such as `https://www.partner.example/programs`. */
export const publicSiteUrl = (origin: string, url: string) =>
  `${origin}/site/${url.replace(/^https?:\/\//, '')}`;

/** "app-terms-of-use" becomes "App terms of use". */
const titleOf = (slug: string) =>
  slug
    .replace(/^www\.|\.(example|pdf)$/g, '')
    .replace(/[-_]/g, ' ')
    .replace(/^./, (letter) => letter.toUpperCase());

/** Labelled stand-ins for the insurer's public site and for partners' sites. */
export const publicSites: ServiceArea = (app) => {
  app.on(['GET', 'POST'], '/site/*', (c) => {
    const [host, ...path] = c.req.path.split('/').slice(2).filter(Boolean);
    const title = titleOf(path.findLast((slug) => /[a-z]{3}/i.test(slug)) ?? host ?? 'Site');
    if (c.req.path.endsWith('.pdf'))
      return pdfResponse(title, ['This sandbox file stands in for the real one.']);
    const content = html`<h1>${title}</h1>
      <p>This sandbox page stands in for ${[host, ...path].join('/')}.</p>`;
    return c.html(page({ title, content }));
  });
};
