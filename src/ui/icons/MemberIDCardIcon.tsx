import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

export const MemberIDCardIcon = actionIcon(
  20,
  21,
  (color) => (
    <G>
      <Rect x={1} y={3.75} width={18} height={13.5} rx={2} stroke={color} strokeWidth={1.5} />
      <Circle cx={5.5} cy={8.5} r={1} fill={color} />
      <Circle cx={8.5} cy={8.5} r={1} fill={color} />
      <Path d="M5.25 12.75h9.5" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
    </G>
  ),
  'member-id-card-icon',
);
