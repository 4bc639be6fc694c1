import type { Page } from '@playwright/test';

/** Finds text that is clipped by a container, overflows the viewport or overlaps other text. */
export const clippedTexts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    interface Line {
      text: string;
      node: Node;
      box: DOMRect;
    }

    /** Screen-reader-only text is clipped on purpose. */
    const isShown = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      getComputedStyle(element).clipPath === 'none' &&
      !element.closest('[aria-hidden="true"], [inert]');

    const lines: Line[] = [];
    // An open modal covers the page on purpose.
    const root = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
    const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const node = texts.currentNode;
      const text = node.textContent?.trim();
      if (!text || !node.parentElement || !isShown(node.parentElement)) continue;
      const range = document.createRange();
      range.selectNodeContents(node);
      for (const box of range.getClientRects()) if (box.width > 1) lines.push({ text, node, box });
    }

    /** A line box is slightly taller than its glyphs. */
    const tolerance = ({ box }: Line) => box.height * 0.2;

    const isClipped = (line: Line): boolean => {
      const { box } = line;
      let checkX = true;
      let checkY = true;
      for (let element = line.node.parentElement; element; element = element.parentElement) {
        const { overflowX, overflowY, display } = getComputedStyle(element);
        if (display === 'inline') continue;
        const frame = element.getBoundingClientRect();
        const overflowsX = box.right > frame.right + 1 || box.left < frame.left - 1;
        const overflowsY =
          box.bottom > frame.bottom + tolerance(line) || box.top < frame.top - tolerance(line);
        if (checkX && overflowX !== 'visible' && overflowsX) return /hidden|clip/.test(overflowX);
        if (checkY && overflowY !== 'visible' && overflowsY) return /hidden|clip/.test(overflowY);
        if (/auto|scroll/.test(overflowX)) checkX = false;
        if (/auto|scroll/.test(overflowY)) checkY = false;
      }
      return checkX && (box.right > innerWidth + 1 || box.left < -1);
    };

    const overlaps = (one: Line, other: Line): boolean => {
      if (one.node === other.node) return false;
      const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
      const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
      return width > 1 && height > tolerance(one) + tolerance(other);
    };

    const clipped = lines.filter(isClipped).map(({ text }) => text);
    const covered = lines.flatMap((line, index) =>
      lines
        .slice(index + 1)
        .flatMap((other) => (overlaps(line, other) ? `${line.text} / ${other.text}` : [])),
    );
    return [...new Set([...clipped, ...covered])];
  });
