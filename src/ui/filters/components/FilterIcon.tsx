import { brandBlue, type CategoryIconProps } from '@ui/icons/categoryIcon';
import { Circle, G, Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';
import { resolveColor } from '@ui/theme/resolveStyle';

interface FilterIconProps extends CategoryIconProps {
  /** Shows the badge that indicates active filters. */
  isActive: boolean;
  isDisabled?: boolean;
}

/** The y position of each slider and the x position of its knob. */
const sliders = [
  { y: 3.5, knob: 5.83 },
  { y: 10.5, knob: 14.17 },
  { y: 16.5, knob: 7.5 },
];
const knobRadius = 2.625;

/** Filter icon for a header button; the button handles the press. */
export const FilterIcon = ({ isActive, isDarkMode, isDisabled = false, color, testID }: FilterIconProps) => {
  const theme = useTheme();
  const disabledColor = isDarkMode ? colorTokens.textDisabledDark : colorTokens.textDisabled;
  const enabledColor = color ? resolveColor(color, theme) : brandBlue(isDarkMode);
  const stroke = isDisabled ? disabledColor : enabledColor;
  return (
    <Svg width={31} height={26} viewBox="0 0 31 26" testID={testID}>
      <G transform="translate(2 4)" stroke={stroke} strokeWidth={1.75}>
        {sliders.map(({ y, knob }) => (
          <G key={y}>
            <Path d={`M0 ${y}H${knob - knobRadius}M${knob + knobRadius} ${y}H20`} />
            <Circle cx={knob} cy={y} r={knobRadius} />
          </G>
        ))}
      </G>
      {isActive && <Circle cx={25} cy={6} r={4} stroke={stroke} strokeWidth={4} />}
    </Svg>
  );
};
