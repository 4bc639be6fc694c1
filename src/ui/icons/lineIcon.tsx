import { Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface LineIconProps {
  /** Width and height in points. */
  size?: number;
  /** "$buttonColor" (the default) or a plain color. */
  color?: ColorReference | '';
  /** In screen points, so the stroke weight is the same at every icon size. */
  strokeWidth?: number;
  testID?: string;
  /** Accessibility label, for icons without adjacent text. */
  'aria-label'?: string;
}

const canvas = 24;

/** Below this size the stroke scales down with the icon; at full weight it would fill the shape. */
const smallestAtFullWeight = 16;

/**
 * Creates a single-path stroke icon with a 24x24 viewBox. Each icon has its own file, so a screen loads only
 * the icons it uses.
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
