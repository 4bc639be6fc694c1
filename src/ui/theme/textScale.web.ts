/** How much larger than usual the member has set texts in the browser. A change shows with the next page load. */
export const useTextScale = (): number =>
  parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
