import { maxAppWidth } from '@ui/theme/useAppDimensions';

interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

interface MenuPlacement {
  top: number;
  left: number;
  maxHeight: number;
}

const margin = 8;
const gap = 4;

/**
 * Places the menu inside the app's column: below the trigger, or above if it doesn't fit and has more space
 * there.
 */
export const placeMenu = (
  trigger: Box,
  menu: Pick<Box, 'width' | 'height'>,
  window: Pick<Box, 'width' | 'height'>,
): MenuPlacement => {
  const below = window.height - (trigger.top + trigger.height + gap) - margin;
  const above = trigger.top - gap - margin;
  const isBelow = menu.height <= below || below >= above;
  const maxHeight = Math.max(0, isBelow ? below : above);
  const height = Math.min(menu.height, maxHeight);
  const side = margin + Math.max(0, (window.width - maxAppWidth) / 2);
  return {
    top: isBelow ? trigger.top + trigger.height + gap : trigger.top - gap - height,
    left: Math.max(side, Math.min(trigger.left, window.width - menu.width - side)),
    maxHeight,
  };
};
