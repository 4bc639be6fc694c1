import { useAppDimensions } from '@ui/theme/useAppDimensions';

const aspectRatio = 1.5;

/** The share of the carousel's width that one face and its margins take. */
export const slotRatio = 0.85;
/** The share of a slot that each margin takes. */
export const marginRatio = 0.025;

const portraitWidth = (windowWidth: number) => windowWidth * slotRatio * (1 - 2 * marginRatio);

/** The sizes in a temporary card are those of a 393-point window, and scale with the card. */
export const resizeToScale = (size: number, cardWidth: number): number =>
  (size * cardWidth) / portraitWidth(393);

/** True in landscape. */
export function useDeviceOrientation(): boolean {
  const { width, height } = useAppDimensions();
  return width > height;
}

/** A face fills its slot. In landscape it leaves room for the rest of the screen. */
export function idCardStyle(isLandscape: boolean, window: { width: number; height: number }) {
  const width = Math.min(
    portraitWidth(window.width),
    isLandscape ? window.height * 0.6 * aspectRatio : Infinity,
  );
  return { width, height: width / aspectRatio, borderRadius: 10, alignSelf: 'center' } as const;
}
