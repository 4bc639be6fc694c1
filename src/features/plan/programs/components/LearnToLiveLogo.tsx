import { Circle, Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';

const wordmark = [
  'M41 8v16M46 19h10a5 5 0 1 0-1.5 3.6M70 14v10M70 19a5 5 0 1 0-10 0a5 5 0 1 0 10 0',
  'M75 24V14M75 19c0-3 2-5 5-5M84 24V14M84 18.5a4.5 4.5 0 0 1 9 0V24',
  'M104 10v11q0 3 3 3M101.5 14h5.5M121 19a5 5 0 1 0-10 0a5 5 0 1 0 10 0',
  'M131 8v16M137 14v10M137 9v.1M142 14l4.5 10l4.5-10M155 19h10a5 5 0 1 0-1.5 3.6',
].join('');

/** A rising sun beside a single-stroke wordmark. */
export const LearnToLiveLogo = () => (
  <Svg width={174} height={32} viewBox="0 0 174 32" testID="learn-to-live-logo">
    <Circle cx={16} cy={16} r={16} fill={colorTokens.teal2} />
    <Path d="M9 20a7 7 0 0 1 14 0z" fill={colorTokens.yellow3} />
    <Path
      d="M6 23h20M16 6v3M7.5 10l2 2M24.5 10l-2 2"
      stroke={colorTokens.white}
      strokeWidth={2}
      strokeLinecap="round"
    />
    <Path
      d={wordmark}
      stroke={useTheme().tabActive}
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
