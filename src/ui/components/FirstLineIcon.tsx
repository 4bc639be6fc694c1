import type { PropsWithChildren } from 'react';

import { Column } from '@ui/primitives/Box';
import { useTextScale } from '@ui/theme/textScale';

/** Centers an icon on the first line of the text beside it, in a row that aligns its items to the top. */
export const FirstLineIcon = ({ lineHeight, children }: PropsWithChildren<{ lineHeight: number }>) => (
  <Column height={lineHeight * useTextScale()} justifyContent="center">
    {children}
  </Column>
);
