interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

interface MenuPlace {
  top: number;
  left: number;
  maxHeight: number;
}

const margin = 8;
const gap = 4;

/** Under the face, or over it when there is more room, and always within the window. */
export const placeMenu = (
  face: Box,
  menu: Pick<Box, 'width' | 'height'>,
  window: Pick<Box, 'width' | 'height'>,
): MenuPlace => {
  const below = window.height - (face.top + face.height + gap) - margin;
  const above = face.top - gap - margin;
  const isBelow = menu.height <= below || below >= above;
  const maxHeight = Math.max(0, isBelow ? below : above);
  const height = Math.min(menu.height, maxHeight);
  return {
    top: isBelow ? face.top + face.height + gap : face.top - gap - height,
    left: Math.max(margin, Math.min(face.left, window.width - menu.width - margin)),
    maxHeight,
  };
};
