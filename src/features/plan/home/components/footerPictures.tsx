import { tile } from '@ui/pictures/tile';
import { Circle, G, Path, Rect } from '@ui/primitives/svg';

/** A doctor's bag. */
export const ProviderPicture = tile(({ blue, mark }) => (
  <G>
    <Path d="M20 18v-3a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v3" />
    <Rect x={11.5} y={18} width={27} height={18.5} rx={3} fill={blue} />
    <Path d="M25 23.25v8M21 27.25h8" stroke={mark} strokeWidth={2.5} />
  </G>
));

/** A smiling sun. */
export const MentalHealthPicture = tile(({ warm }) => (
  <G>
    <Circle cx={25} cy={25} r={9} fill={warm} />
    <Path d="M25 9.5v3M25 37.5v3M9.5 25h3M37.5 25h3M14 14l2 2M34 34l2 2M14 36l2-2M34 16l2-2" />
    <Path d="M22 22.5v1M28 22.5v1M21.5 27.5a4.5 4.5 0 0 0 7 0" />
  </G>
));

/** A leaf. */
export const WellnessPicture = tile(({ teal }) => (
  <G>
    <Path d="M17 33c-5-13 4-20 20-20c1 16-7 25-20 20z" fill={teal} />
    <Path d="M13 37l16-16M21 29v-6M24 26h6" />
  </G>
));

/** A pill bottle. */
export const PrescriptionPicture = tile(({ blue, paper, warm }) => (
  <G>
    <Path d="M17 17h16v18a3 3 0 0 1-3 3H20a3 3 0 0 1-3-3z" fill={warm} />
    <Rect x={15} y={12} width={20} height={5} rx={1.5} fill={blue} />
    <Path d="M17 23h11v9H17z" fill={paper} />
  </G>
));

/** A browser window. */
export const WebsitePicture = tile(({ blue, faint, paper, teal }) => (
  <G>
    <Rect x={11} y={14} width={28} height={22} rx={3} fill={paper} />
    <Path d="M11 20v-3a3 3 0 0 1 3-3h22a3 3 0 0 1 3 3v3z" fill={blue} />
    <Rect x={15} y={24.5} width={7} height={7} rx={1} fill={teal} />
    <Path d="M26.5 25.5h8M26.5 30.5h5" stroke={faint} strokeWidth={2} />
  </G>
));

/** Two people. */
export const AssistancePicture = tile(({ blue, teal, paper }) => (
  <G>
    <Circle cx={31} cy={19.5} r={4} fill={paper} />
    <Path d="M23.5 34.5a7.5 8 0 0 1 15 0z" fill={teal} />
    <Circle cx={20} cy={18.5} r={4.5} fill={paper} />
    <Path d="M11.5 35.5a8.5 9 0 0 1 17 0z" fill={blue} />
  </G>
));

/** A clipboard with a pulse line. */
export const HealthHistoryPicture = tile(({ blue, paper, teal }) => (
  <G>
    <Rect x={14.5} y={13} width={21} height={25} rx={3} fill={paper} />
    <Rect x={20} y={10.5} width={10} height={5} rx={1.5} fill={blue} />
    <Path d="M18 27h3l2.5-5l3 10l2.5-5h3" stroke={teal} strokeWidth={2} />
  </G>
));
