import { Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export const UserIcon = ({ color = '$color', testID }: { color?: ColorReference; testID?: string }) => (
  <Svg width={25} height={25} viewBox="0 0 25 25" testID={testID}>
    <Path
      d="M12.5 3.25a4.5 4.5 0 1 0 0 9a4.5 4.5 0 0 0 0-9zM4 21.25a8.5 6 0 0 1 17 0z"
      stroke={resolveColor(color, useTheme())}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
