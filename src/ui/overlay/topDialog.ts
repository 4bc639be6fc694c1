/**
 * The container for what must stay visible and usable above the page: an open dialog covers everything outside it and
 * makes it inert.
 */
export const topDialog = (): HTMLElement =>
  [...document.querySelectorAll<HTMLElement>('dialog[open]')].at(-1) ?? document.body;
