import { maxAppWidth } from '@ui/theme/useAppDimensions';

import { closestScroller } from './closestScroller';

/** The share of the remaining distance that is scrolled in each frame. */
const speed = 0.25;

let scroller: Element | undefined;
let distance = 0;

function scroll() {
  const step = Math.sign(distance) * Math.ceil(Math.abs(distance * speed));
  scroller?.scrollBy(0, step);
  distance -= step;
  if (distance) requestAnimationFrame(scroll);
  // It may hold a member's last screen, which a sign-out must release.
  else scroller = undefined;
}

function onWheel({ clientX, clientY, deltaY, ctrlKey }: WheelEvent) {
  const { innerWidth, innerHeight } = window;
  const isInColumn = Math.abs(clientX - innerWidth / 2) < maxAppWidth / 2;
  if (isInColumn || ctrlKey) return;
  const scrollerAt = (y: number) => {
    const element = document.elementFromPoint(innerWidth / 2, y);
    // Stop at an open dialog, so that the page behind it doesn't scroll.
    return closestScroller(element, element?.closest('dialog')?.parentElement);
  };
  const isScrolling = distance !== 0;
  distance = Math.round(distance + deltaY);
  if (!distance) return;
  // Beside a title bar or a map, scroll the screen's body or the list below the map.
  scroller = scrollerAt(clientY) ?? scrollerAt(innerHeight / 2) ?? scrollerAt(innerHeight * 0.9);
  if (!isScrolling) requestAnimationFrame(scroll);
}

/** In a wide window, makes the wheel scroll the app's column from the margins too. */
export const installMarginWheel = (): void => document.addEventListener('wheel', onWheel, { passive: true });
