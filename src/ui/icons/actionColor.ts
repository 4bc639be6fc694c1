import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

/** What icons in the colour of actions take. */
export interface ActionIconProps {
  /** Without one, or with an empty text, the icon has the theme's colour of actions. */
  color?: ColorReference | (string & {});
  /** The drawing keeps its shape and is centred in this box. */
  width?: number;
  height?: number;
  testID?: string;
}

export const useActionColor = (color: string | undefined): string =>
  resolveColor(color || '$buttonColor', useTheme());
