import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { tile } from './tile';

export const IdCardPicture = tile(({ blue, teal, paper, faint }) => (
  <G>
    <Rect x={6.75} y={13.75} width={36.5} height={23.5} rx={3} fill={paper} />
    <Path d="M6.75 19.5v-2.75a3 3 0 0 1 3-3h30.5a3 3 0 0 1 3 3v2.75z" fill={blue} />
    <Circle cx={15.5} cy={28.4} r={4.25} fill={teal} />
    <Path d="M25 26h12.5M25 31h7.5" stroke={faint} strokeWidth={2.5} />
  </G>
));
