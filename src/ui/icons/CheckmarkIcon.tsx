import { Polygon, Svg } from '@ui/primitives/svg';

import { type ActionIconProps, useActionColor } from './actionColor';

export const CheckmarkIcon = ({ color, width = 24, height = 24, testID }: ActionIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" testID={testID}>
    <Polygon fill={useActionColor(color)} points="3.9,13.1 5.1,11.9 9.5,16.3 19.4,6.4 20.6,7.6 9.5,18.7" />
  </Svg>
);
