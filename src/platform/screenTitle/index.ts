/** Web only. The title is the first heading of a screen, or of a sheet that covers it. */

export const isShown = (element: Element | null | undefined): element is HTMLElement =>
  !!element?.isConnected && element.getClientRects().length > 0;

/** Focuses the screen title so it is announced and the next Tab reaches the first control. */
export const focusTitle = (screen: HTMLElement) => {
  const title = screen.querySelector<HTMLElement>('h1, h2') ?? screen;
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
};

/** Call this after closing a dialog: the browser can't restore the focus if the control that opened it is gone. */
export const focusTitleIfLost = () =>
  // A screen that appears at the same moment restores its own focus first.
  queueMicrotask(() => {
    // A sheet that covers the screen comes later in the document.
    const titled = document.querySelectorAll<HTMLElement>('[role=main], .sheet[role=dialog]');
    const screen = [...titled].findLast(isShown);
    if (screen && document.activeElement === document.body) focusTitle(screen);
  });
