import { tile } from '@ui/pictures/tile';
import { Circle, G, Path } from '@ui/primitives/svg';

/** A stethoscope. */
export const DoctorVisitsPicture = tile(({ teal }) => (
  <G>
    <Path d="M17 14h-2v7a6 6 0 0 0 12 0v-7h-2M21 27v3.5a6 6 0 0 0 12 0V28" strokeWidth={2} />
    <Circle cx={33} cy={25} r={3.5} fill={teal} />
  </G>
));

/** A laboratory flask. */
export const TestResultsPicture = tile(({ blue, paper }) => (
  <G>
    <Path d="M22 13h6v9l7 12a2 2 0 0 1-1.7 3H16.7a2 2 0 0 1-1.7-3l7-12z" fill={paper} />
    <Path d="M18.5 28h13l3.5 6a2 2 0 0 1-1.7 3H16.7a2 2 0 0 1-1.7-3z" fill={blue} />
    <Path d="M20 13h10" />
  </G>
));
