/** The innermost element around `from` that can scroll vertically, if there is one below `end`. */
export const closestScroller = (from: Element | null, end?: Element | null): Element | undefined => {
  for (let element = from; element && element !== end; element = element.parentElement) {
    const scrolls = element.scrollHeight > element.clientHeight;
    if (scrolls && /auto|scroll/.test(getComputedStyle(element).overflowY)) return element;
  }
  return undefined;
};
