import { Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export const MailIcon = ({ color = '$color', testID }: { color?: ColorReference; testID?: string }) => (
  <Svg width={25} height={25} viewBox="0 0 25 25" testID={testID}>
    <Path
      d="M5 5.25h15a2 2 0 0 1 2 2v10.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7.25a2 2 0 0 1 2-2zM3.5 7l7.8 6.1a2 2 0 0 0 2.4 0L21.5 7"
      stroke={resolveColor(color, useTheme())}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
