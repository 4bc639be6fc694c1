import lightItalic from '@fontsource/open-sans/files/open-sans-latin-300-italic.woff2';
import light from '@fontsource/open-sans/files/open-sans-latin-300-normal.woff2';
import regularItalic from '@fontsource/open-sans/files/open-sans-latin-400-italic.woff2';
import regular from '@fontsource/open-sans/files/open-sans-latin-400-normal.woff2';
import boldItalic from '@fontsource/open-sans/files/open-sans-latin-700-italic.woff2';
import bold from '@fontsource/open-sans/files/open-sans-latin-700-normal.woff2';

import { colorTokens } from './colorTokens';

const files = [
  { url: light, weight: 300, style: 'normal' },
  { url: lightItalic, weight: 300, style: 'italic' },
  { url: regular, weight: 400, style: 'normal' },
  { url: regularItalic, weight: 400, style: 'italic' },
  { url: bold, weight: 700, style: 'normal' },
  { url: boldItalic, weight: 700, style: 'italic' },
];

/** The browser loads each face on first use and shows a fallback font until then. */
const fontFaces = files
  .map(
    ({ url, weight, style }) =>
      `@font-face{font-family:OpenSans;font-weight:${weight};font-style:${style};font-display:swap;src:url("${url}") format("woff2")}`,
  )
  .join('');

/** A View that can be pressed. Its class tells it from plain HTML controls, which aren't positioned. */
const pressable = `:is(button, div:is([role=button], [role=link], [role=radio], [role=checkbox], [role=switch], [role=tab]))[class^=css-]`;

/**
 * What shows its state, or its icon, by a background color. High contrast (forced colors) would remove the background.
 * A text keeps the forced color.
 */
const coloredByState = `:is([role=switch], :is([role=radio], [role=checkbox]) > :not([dir=auto]), [role=option], [role=progressbar], div[role=img], button:has(> svg:only-child))`;

/**
 * Browser UI follows the color scheme. The hover tint and focus ring of a pressable are a pseudo-element, because an
 * outline is covered by the element's children and clipped by scroll views. Around small links the ring is outset.
 */
const page = `
:root { color-scheme: light dark; --focus: ${colorTokens.primaryBlue}; --focus-gap: #fff; }
@media (prefers-color-scheme: dark) { :root { --focus: ${colorTokens.secondaryBlue2}; --focus-gap: #000; } }
:focus-visible { outline: 2px solid var(--focus); }
:where(:focus-visible) { outline-offset: 2px; }
::placeholder { font-size: var(--placeholder-size); }
${pressable}:is(:hover, :focus-visible)::after {
  content: ''; position: absolute; inset: 0; z-index: 1; border-radius: inherit; pointer-events: none; }
${pressable}[role=link]:is(:hover, :focus-visible)::after {
  inset: clamp(-4px, 100% - 40px, 0px) clamp(-6px, 100% - 300px, 0px); border-radius: 4px; }
${pressable}:focus-visible { outline: none; }
${pressable}:focus-visible::after { border: 2px solid var(--focus); box-shadow: inset 0 0 0 2px var(--focus-gap); }
@media (hover: hover) {
  ${pressable}:not([aria-disabled=true]):hover::after { background: #8080801a; }
  span[role=link]:not([aria-disabled=true]):hover { text-decoration-line: underline; }
}
@media (forced-colors: active) {
  ${coloredByState} { forced-color-adjust: none; }
  ${coloredByState} [dir=auto] { forced-color-adjust: auto; }
}
`;

export const installPageStyle = (): void => {
  const style = document.createElement('style');
  style.textContent = fontFaces + page;
  document.head.append(style);
  // Preload regular and bold: a face that arrives after its text has rendered forces a second layout.
  // If a face fails to load, the text keeps the fallback font.
  for (const face of document.fonts ?? []) {
    if (face.style === 'normal' && face.weight !== '300') face.load().catch(() => undefined);
  }
};
