import { Circle, G, Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

export const MapMarkerIcon = actionIcon(24, 24, (color) => (
  <G stroke={color} strokeWidth={1.5} strokeLinejoin="round">
    <Path d="M12 21.25C7.5 17.5 4.75 13.7 4.75 10a7.25 7.25 0 0 1 14.5 0c0 3.7-2.75 7.5-7.25 11.25z" />
    <Circle cx={12} cy={10} r={2.5} />
  </G>
));
