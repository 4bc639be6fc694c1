import type { Page } from '@playwright/test';

/** Finds text that is clipped by a container, overflows the viewport or overlaps other text. "…" marks an ellipsis. */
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
      const boxes = [...range.getClientRects()];
      // The space at the end of a wrapped line has a box of its own, which may hang over the edge.
      const minWidth = (box: DOMRect) => (boxes.length > 1 ? box.height / 4 : 1);
      for (const box of boxes) if (box.width > minWidth(box)) lines.push({ text, node, box });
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

    const scrollsOrSticks = ({ overflow, position }: CSSStyleDeclaration) =>
      /auto|scroll/.test(overflow) || position === 'sticky';

    const scrollerOf = (node: Node | null): Node | null =>
      !node || (node instanceof Element && scrollsOrSticks(getComputedStyle(node)))
        ? node
        : scrollerOf(node.parentElement);

    const overlaps = (one: Line, other: Line): boolean => {
      if (one.node === other.node) return false;
      const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
      const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
      if (width <= 1 || height <= tolerance(one) + tolerance(other)) return false;
      // A sheet covers the page on purpose.
      if (one.node.parentElement?.closest('.sheet') !== other.node.parentElement?.closest('.sheet'))
        return false;
      // Text that is scrolled out of view lies under whatever surrounds its scroll view, or under a sticky banner.
      return scrollerOf(one.node) === scrollerOf(other.node);
    };

    const hasEllipsis = ({ node }: Line) => {
      const { textOverflow, webkitLineClamp } = getComputedStyle(node.parentElement!);
      return textOverflow === 'ellipsis' || webkitLineClamp !== 'none';
    };

    const clipped = lines.filter(isClipped).map((line) => (hasEllipsis(line) ? `…${line.text}` : line.text));
    // The lines that a line limit hides still have boxes.
    const visible = lines.filter((line) => !isClipped(line));
    const covered = visible.flatMap((line, index) =>
      visible
        .slice(index + 1)
        .flatMap((other) => (overlaps(line, other) ? `${line.text} / ${other.text}` : [])),
    );

    const canvas = document.createElement('canvas').getContext('2d')!;
    const placeholders = [...root.querySelectorAll<HTMLInputElement>('input:placeholder-shown')]
      .filter((input) => {
        const { paddingLeft, paddingRight } = getComputedStyle(input);
        canvas.font = getComputedStyle(input, '::placeholder').font;
        const room = input.clientWidth - parseFloat(paddingLeft) - parseFloat(paddingRight);
        return isShown(input) && canvas.measureText(input.placeholder).width > room + 1;
      })
      .map((input) => input.placeholder);
    return [...new Set([...clipped, ...covered, ...placeholders])];
  });
