import { Circle, G, Path, Svg } from '@ui/primitives/svg';
import { colorTokens as token } from '@ui/theme/colorTokens';

/** A bank note and a capsule, for the dark blue savings banners. */
export const CashAndPillPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 80 80">
    <G stroke={token.secondaryBlue4} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M12 10h60a4 4 0 0 1 4 4v30H12z" fill={token.teal2} />
      <Path
        d="M7 18h58a4 4 0 0 1 4 4v30a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V22a4 4 0 0 1 4-4z"
        fill={token.green2}
      />
      <Circle cx={36} cy={37} r={13} fill={token.white} />
      <Path
        d="M40 33c-1-4-8-3.5-8 .5c0 4.5 8 2.5 8 7c0 4-7 4.5-8 .5M36 28v18M12 37h3M57 37h3"
        strokeWidth={2}
      />
      <Path d="M50 53l-7 7a9.9 9.9 0 0 0 14 14l7-7z" fill={token.white} />
      <Path d="M50 53l7-7a9.9 9.9 0 0 1 14 14l-7 7z" fill={token.orange} />
    </G>
  </Svg>
);
