import { Circle, Path, Svg } from '@ui/primitives/svg';
import { colorTokens } from '@ui/theme/colorTokens';

export const FennoryRibbon = () => (
  <Svg width={56} height={89} viewBox="0 0 56 89" testID="fennory-ribbon">
    <Path d="M12 44h32v44L28 77L12 88z" fill={colorTokens.primaryBlue} />
    <Circle cx={28} cy={28} r={27} fill={colorTokens.teal2} />
    <Circle cx={28} cy={28} r={21} stroke={colorTokens.white} strokeWidth={1.5} />
    <Path d="M19 37c-2-12 5-19 19-19c0 14-7 21-19 19z" fill={colorTokens.white} />
    <Path d="M19 37l11-11" stroke={colorTokens.teal2} strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
);
