import { G, Path, Svg } from '@ui/primitives/svg';
import { colorTokens } from '@ui/theme/colorTokens';

const Leaves = ({ isDark = false }) => (
  <>
    <Path
      d="M92 58C76 54 62 38 62 14c0-4 3-6 6.5-4.5C84 16 92 34 92 58z"
      fill={isDark ? colorTokens.primaryBlueDark : colorTokens.primaryBlue}
    />
    <Path
      d="M92 58c16-4 30-20 30-44c0-4-3-6-6.5-4.5C100 16 92 34 92 58z"
      fill={isDark ? colorTokens.teal2Dark : colorTokens.teal2}
    />
  </>
);

const Wordmark = ({ isDark = false }) => (
  <Path
    d="M-1.5 4l12 32l12-32M26.5 25h22a11 11 0 1 0-3.2 7.8M58 2v34M89.5 25a11 11 0 1 0-22 0a11 11 0 1 0 22 0M99 36V14M99 24c0-6 3.5-10 9-10M116.5 36V14M116.5 4v.1M129 36V14M129 23.5a9 9.5 0 0 1 18 0V36"
    stroke={isDark ? colorTokens.white : colorTokens.secondaryBlue4}
    strokeWidth={5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

/** Two leaves forming a V above the single-stroke wordmark. */
export const BrandMark = ({ isDark }: { isDark: boolean }) => (
  <Svg width={184} height={106} viewBox="0 0 184 106">
    <Leaves isDark={isDark} />
    <G transform="translate(20 66)">
      <Wordmark isDark={isDark} />
    </G>
  </Svg>
);

/** The leaves beside the wordmark, for a white background. */
export const BrandLogo = (size: { width: number; height: number }) => (
  <Svg {...size} viewBox="60 0 228 66">
    <Leaves />
    <G transform="translate(136 14)">
      <Wordmark />
    </G>
  </Svg>
);
