import lightItalic from '@fontsource/open-sans/files/open-sans-latin-300-italic.woff2';
import light from '@fontsource/open-sans/files/open-sans-latin-300-normal.woff2';
import regularItalic from '@fontsource/open-sans/files/open-sans-latin-400-italic.woff2';
import regular from '@fontsource/open-sans/files/open-sans-latin-400-normal.woff2';
import boldItalic from '@fontsource/open-sans/files/open-sans-latin-700-italic.woff2';
import bold from '@fontsource/open-sans/files/open-sans-latin-700-normal.woff2';

import { colorTokens } from './colorTokens';

const files = [
  { address: light, weight: 300, style: 'normal' },
  { address: lightItalic, weight: 300, style: 'italic' },
  { address: regular, weight: 400, style: 'normal' },
  { address: regularItalic, weight: 400, style: 'italic' },
  { address: bold, weight: 700, style: 'normal' },
  { address: boldItalic, weight: 700, style: 'italic' },
];

/** The browser loads each face on first use and shows a fallback font until then. */
const fontFaces = files
  .map(
    ({ address, weight, style }) =>
      `@font-face{font-family:OpenSans;font-weight:${weight};font-style:${style};font-display:swap;src:url("${address}") format("woff2")}`,
  )
  .join('');

/** Scrollbars and other browser UI follow the colour scheme, and keyboard focus is visible. */
const page = `
:root { color-scheme: light dark; }
:focus-visible { outline: 2px solid ${colorTokens.primaryBlue}; outline-offset: 2px; }
@media (prefers-color-scheme: dark) { :focus-visible { outline-color: ${colorTokens.secondaryBlue2}; } }
`;

export const installPageStyle = (): void => {
  const style = document.createElement('style');
  style.textContent = fontFaces + page;
  document.head.append(style);
};
