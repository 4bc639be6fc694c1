const textScale = parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;

/** The font scale from the browser settings. Changes take effect on the next page load. */
export const useTextScale = (): number => textScale;
