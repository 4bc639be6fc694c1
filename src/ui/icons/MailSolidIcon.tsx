import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

export const MailSolidIcon = actionIcon(18, 18, (color) => (
  <Path
    d="M2.8 3h12.4a1.8 1.8 0 0 1 1.75 1.4L9 9.7L1.05 4.4A1.8 1.8 0 0 1 2.8 3zM1 6l7.6 5.05a.75.75 0 0 0 .8 0L17 6v7.2a1.8 1.8 0 0 1-1.8 1.8H2.8A1.8 1.8 0 0 1 1 13.2z"
    fill={color}
  />
));
