import type { PropsWithChildren } from 'react';

import { Column } from '@ui/primitives/Box';

/** One section of the drug details, set off from the one above. */
export const Block = ({ children }: PropsWithChildren) => (
  <Column bg="$cardBackground" mt={8} p={20} gap={12}>
    {children}
  </Column>
);
