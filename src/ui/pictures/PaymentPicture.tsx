import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { tile } from './tile';

export const PaymentPicture = tile(({ blue, warm, paper, line, mark }) => (
  <G>
    <Rect x={5.75} y={11.75} width={34.5} height={23.5} rx={3} fill={blue} />
    <Path d="M5.75 18.75h34.5" stroke={line} strokeWidth={4} strokeLinecap="butt" />
    <Path d="M11 29h8" stroke={paper} strokeWidth={2.5} />
    <Circle cx={35.5} cy={32.5} r={8.75} fill={warm} />
    <Path
      d="M38.2 30.2c-.6-2.2-5.4-2.2-5.4.3c0 2.6 5.4 1.5 5.4 4.1c0 2.5-4.8 2.5-5.4.2M35.5 27.3v10.4"
      stroke={mark}
    />
  </G>
));
