import { scene } from '@ui/pictures/scene';
import { G, Path, Rect } from '@ui/primitives/svg';

/** An envelope on a phone, next to a leaf. */
export const PaperlessPicture = scene(({ blue, faint, mark, paper, teal }) => (
  <G>
    <Rect x={68} y={26} width={72} height={126} rx={12} fill={paper} />
    <Path d="M96 37h16" />
    <Rect x={80} y={56} width={48} height={34} rx={5} fill={blue} />
    <Path d="M85 62l19 14l19-14" stroke={paper} />
    <Path d="M82 106h40M82 119h26" stroke={faint} strokeWidth={5} />
    <Path d="M127 141c-9-28 10-47 45-48c3 34-13 55-45 48z" fill={teal} />
    <Path d="M134 134l24-26" stroke={mark} />
    <Path d="M119 151l8-10" />
  </G>
));
