import type { Page } from '@playwright/test';
import { createInstance } from 'i18next';

import { pluralForms } from '../../src/resources/translations/pluralForms.ts';
import { allTexts } from '../../src/resources/translations/tables.ts';
import { textsIn } from '../../src/resources/translations/texts.ts';
import { accessibilityViolations } from '../accessibilityViolations';
import { type Application, expect, test } from '../application';
import { clippedTexts } from '../clippedTexts';
import { brokenWords, setTextSize } from '../textSize';

const phone = { width: 390, height: 844, language: 'en', colorScheme: 'light', textSize: 100 } as const;
const smallPhone = { width: 320, height: 640, language: 'es', colorScheme: 'dark', textSize: 100 } as const;
const variants = [
  { ...phone, name: '390-en-light' },
  { ...smallPhone, name: '320-es-dark' },
];
const laptop = { ...phone, name: 'laptop', width: 1440, height: 900 };

const toursInLargeText = new Set([
  'dashboard',
  'claims',
  'claim filters',
  'medical coverage',
  'message list',
  'pharmacy landing',
  'prior authorizations',
  'spending accounts',
]);
const largeTextVariants = [
  { ...phone, name: '390-en-light-200%', textSize: 200 },
  { ...smallPhone, name: '320-es-dark-150%', textSize: 150 },
];

/** With `SCREENSHOTS=<folder>`, every stop is saved there, and the tours also run in a laptop window. */
const screenshots = process.env.SCREENSHOTS;

const brokenText =
  /\b(undefined|NaN)\b|\[object Object\]|\{\{|\b(screens|components|global|globalRx)\.\w+\.?\w+/g;

/** The coverage detail previews these two programs' descriptions in one line, on purpose. */
const ownTexts = JSON.stringify(allTexts, (key, value) =>
  key === 'keswin' || key === 'accessHope' ? undefined : value,
);

/** A long name from the server may end in an ellipsis; the app's own texts must fit. */
const isShortenedData = (text: string) =>
  text.startsWith('…') && !ownTexts.includes(JSON.stringify(text.slice(1)));

/** Safari on an iPhone zooms in on a focused field with smaller text. */
const smallFields = (page: Page) =>
  page
    .locator('input, textarea')
    .evaluateAll((fields) =>
      fields
        .filter((field) => parseFloat(getComputedStyle(field).fontSize) < 16)
        .map((field) => `small: ${field.id}`),
    );

/** "on" lets browsers store what is typed into an input. "off" turns off Android's word suggestions in a text area. */
const wronglyCompletedFields = (page: Page) =>
  page
    .locator('input[autocomplete=on], textarea[autocomplete=off]')
    .evaluateAll((fields) => fields.map((field) => `autocomplete: ${field.id}`));

export interface Tour extends Application {
  /** Translates a key into the tour's language, for finding controls by name. */
  t: (key: string, values?: Record<string, unknown>) => string;
  /** Waits for the route's screen, then checks it. `state` names a further look at the same route. */
  look: (route: string, state?: string) => Promise<void>;
}

const translator = async (language: 'en' | 'es') => {
  const tableOf = (lng: 'en' | 'es') => ({ translation: pluralForms(textsIn(lng, allTexts)) });
  return createInstance().init({
    lng: language,
    fallbackLng: 'en',
    resources: { en: tableOf('en'), es: tableOf('es') },
    interpolation: { escapeValue: false },
  });
};

/**
 * Signs a member in and walks through screens, once per variant. Each `look` must find no accessibility violation,
 * clipped text, broken word, raw key or "undefined", and the walk must log no console error.
 */
export function tour(title: string, member: RegExp, walk: (tour: Tour) => Promise<void>): void {
  const chosen = [
    ...variants,
    ...(screenshots ? [laptop] : []),
    ...(toursInLargeText.has(title) ? largeTextVariants : []),
  ];
  for (const { name, width, height, language, colorScheme, textSize } of chosen) {
    test.describe(name, () => {
      test.use({
        viewport: { width, height },
        colorScheme,
        locale: `${language}-US`,
        reducedMotion: 'reduce',
      });

      test(`tour: ${title}`, async ({ application }) => {
        test.slow();
        const { page } = application;
        const errors: string[] = [];
        page.on('pageerror', (error) => errors.push(error.message));
        page.on('console', (message) => {
          const isFailedRequest = message.text().startsWith('Failed to load resource');
          if (message.type() === 'error' && !isFailedRequest) errors.push(message.text());
        });

        const look: Tour['look'] = async (route, state) => {
          const stop = state ? `${route}-${state}` : route;
          await expect(page.getByTestId(`screen-${route}`).filter({ visible: true }).last()).toBeVisible();
          test.info().annotations.push({ type: 'route', description: route });
          // Lets transitions end.
          await page.waitForTimeout(400);
          if (screenshots) await page.screenshot({ path: `${screenshots}/${name}/${stop}.png` });
          const problems = [
            ...(await accessibilityViolations(page, colorScheme)),
            ...(await clippedTexts(page))
              .filter((text) => !isShortenedData(text))
              .map((text) => `clipped: ${text}`),
            ...(await brokenWords(page)).map((word) => `broken: ${word}`),
            ...(await smallFields(page)),
            ...(await wronglyCompletedFields(page)),
            ...((await page.locator('body').innerText()).match(brokenText) ?? []),
          ];
          expect.soft(problems, stop).toEqual([]);
        };

        if (textSize !== 100) await setTextSize(page, textSize);
        await application.signIn(member);
        const t = await translator(language);
        await walk({ ...application, look, t: (key, values) => String(t(key, { ...values })) });
        expect(errors).toEqual([]);
      });
    });
  }
}
