import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { scene } from './scene';

/** A pill bottle under a magnifier. */
export const MedicationSearchPicture = scene(({ warm, teal, blue, paper, faint }) => (
  <G>
    <Rect x={66} y={56} width={66} height={86} rx={8} fill={blue} />
    <Rect x={58} y={34} width={82} height={22} rx={5} fill={teal} />
    <Path d="M74 34v22M90 34v22M107 34v22M124 34v22" stroke={faint} strokeOpacity={0.6} />
    <Path d="M66 74h66v42H66z" fill={paper} />
    <Path d="M76 88h24M76 101h16" stroke={faint} strokeWidth={5} />
    <Path d="M151 129l19 19" strokeWidth={9} />
    <Circle cx={134} cy={110} r={25} fill={paper} />
    <G transform="rotate(-45 134 110)">
      <Path d="M134 102h10a8 8 0 0 1 0 16h-10z" fill={warm} />
      <Path d="M134 102h-10a8 8 0 0 0 0 16h10z" fill={teal} />
    </G>
  </G>
));
