import { resolve } from 'node:path';

import { renderAsync } from '@resvg/resvg-js';

import { errorResponse } from '../errors.ts';
import { tileSvg } from '../map/tile.ts';

import type { ServiceArea } from './area.ts';

const font = resolve('node_modules/@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf');

/** Tiles never change, so all sandboxes of a process share them. */
const cache = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();
const cacheSize = 500;

/** At twice the size, for high-density screens. */
async function renderPng(svg: string) {
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: 512 },
    font: { loadSystemFonts: false, fontFiles: [font], defaultFontFamily: 'Open Sans' },
  });
  return new Uint8Array(image.asPng());
}

/** The browser's map tiles: `/tiles/light/13/1977/3044.png`. */
export const tiles: ServiceArea = (app) => {
  app.get('/tiles/*', async (c) => {
    const { path } = c.req;
    const [, scheme, ...numbers] = /^\/tiles\/(light|dark)\/(\d+)\/(\d+)\/(\d+)\.png$/.exec(path) ?? [];
    const [zoom, x, y] = numbers.map(Number);
    if (!(zoom <= 19 && Math.max(x, y) < 2 ** zoom)) return errorResponse(404, 'There is no such tile.');

    const png = cache.get(path) ?? renderPng(tileSvg(scheme === 'dark' ? 'dark' : 'light', zoom, x, y));
    if (cache.size >= cacheSize) cache.clear();
    cache.set(path, png);
    return c.body(await png, 200, { 'Content-Type': 'image/png', 'Cache-Control': 'public, max-age=86400' });
  });
};
