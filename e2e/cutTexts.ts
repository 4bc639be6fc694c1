import type { Page } from '@playwright/test';

/** Texts that the member can't read to their end: cut by a box, off the screen's side, or under another text. */
export const cutTexts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    interface Line {
      text: string;
      node: Node;
      box: DOMRect;
    }

    /** What only screen readers get is clipped away on purpose. */
    const isShown = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      getComputedStyle(element).clipPath === 'none' &&
      !element.closest('[aria-hidden="true"], [inert]');

    const lines: Line[] = [];
    // An open window covers the page on purpose.
    const shown = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
    const texts = document.createTreeWalker(shown, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const node = texts.currentNode;
      const text = node.textContent?.trim();
      if (!text || !node.parentElement || !isShown(node.parentElement)) continue;
      const range = document.createRange();
      range.selectNodeContents(node);
      for (const box of range.getClientRects()) if (box.width > 1) lines.push({ text, node, box });
    }

    /** A line's box is a little higher than its letters. */
    const slack = ({ box }: Line) => box.height * 0.2;

    const isCut = (line: Line): boolean => {
      const { box } = line;
      let looksAcross = true;
      let looksDown = true;
      for (let element = line.node.parentElement; element; element = element.parentElement) {
        const { overflowX, overflowY, display } = getComputedStyle(element);
        if (display === 'inline') continue;
        const frame = element.getBoundingClientRect();
        const isBeside = box.right > frame.right + 1 || box.left < frame.left - 1;
        const isBelow = box.bottom > frame.bottom + slack(line) || box.top < frame.top - slack(line);
        if (looksAcross && overflowX !== 'visible' && isBeside) return /hidden|clip/.test(overflowX);
        if (looksDown && overflowY !== 'visible' && isBelow) return /hidden|clip/.test(overflowY);
        if (/auto|scroll/.test(overflowX)) looksAcross = false;
        if (/auto|scroll/.test(overflowY)) looksDown = false;
      }
      return looksAcross && (box.right > innerWidth + 1 || box.left < -1);
    };

    const overlaps = (one: Line, other: Line): boolean => {
      if (one.node === other.node) return false;
      const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
      const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
      return width > 1 && height > slack(one) + slack(other);
    };

    const cut = lines.filter(isCut).map(({ text }) => text);
    const covered = lines.flatMap((line, index) =>
      lines
        .slice(index + 1)
        .flatMap((other) => (overlaps(line, other) ? `${line.text} / ${other.text}` : [])),
    );
    return [...new Set([...cut, ...covered])];
  });
