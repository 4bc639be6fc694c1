import { Circle, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** A stethoscope. */
export const DoctorVisitsEmptyPicture = scene(({ warm, teal, paper }) => (
  <G>
    <G strokeWidth={10}>
      <Path d="M72 38v26a24 24 0 0 0 48 0V38M96 88v22a26 26 0 0 0 52 0V92" />
    </G>
    <G strokeWidth={5} stroke={teal}>
      <Path d="M72 38v26a24 24 0 0 0 48 0V38M96 88v22a26 26 0 0 0 52 0V92" />
    </G>
    <Path d="M72 36h9M120 36h-9" strokeWidth={9} />
    <Circle cx={148} cy={78} r={17} fill={warm} />
    <Circle cx={148} cy={78} r={8} fill={paper} />
  </G>
));
