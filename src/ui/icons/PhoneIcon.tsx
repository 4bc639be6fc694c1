import { Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import type { ColorReference } from '@ui/theme/styleReferences';

import { handset } from './shapes';
import { themeColor } from './themeColor';

interface PhoneIconProps {
  /** A theme color such as "$color"; any other value falls back to `buttonColor`. */
  color?: ColorReference;
  testID?: string;
}

export const PhoneIcon = ({ color, testID }: PhoneIconProps) => {
  const theme = useTheme();
  return (
    <Svg width={16} height={17} viewBox="0 0 16 17" testID={testID}>
      <Path d={handset} transform="translate(2 2.5)" fill={themeColor(theme, color) ?? theme.buttonColor} />
    </Svg>
  );
};
