import { Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface LineIconProps {
  /** Width and height in points. */
  size?: number;
  /** "$buttonColor" (the default) or a plain colour. */
  color?: ColorReference | (string & {});
  /** In points on the screen, so that small and large icons are of one weight. */
  strokeWidth?: number;
  testID?: string;
  /** Says what the icon means where no text beside it does. */
  'aria-label'?: string;
}

const canvas = 24;

/** Below this size lines thin out with the icon; at full weight they would fill it. */
const smallestAtFullWeight = 16;

/**
 * An icon drawn with one line on a canvas of 24 by 24. Every icon is in the file of its name, so a screen loads
 * only those that it shows.
 */
export const lineIcon = (path: string) =>
  function LineIcon({
    size = canvas,
    color = '$buttonColor',
    strokeWidth = 1.5,
    testID,
    'aria-label': label,
  }: LineIconProps) {
    return (
      <Svg testID={testID} aria-label={label} width={size} height={size} viewBox={`0 0 ${canvas} ${canvas}`}>
        <Path
          d={path}
          stroke={resolveColor(color, useTheme())}
          strokeWidth={(strokeWidth * canvas) / Math.max(size, smallestAtFullWeight)}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
