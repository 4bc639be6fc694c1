import type { ReactNode } from 'react';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

/** A picture and a few lines that say what to type. */
export const SearchHint = ({ image, lines }: { image: ReactNode; lines: string[] }) => (
  <Column flexGrow={1} alignItems="center" justifyContent="center" px={20} py={12}>
    {image}
    <Paragraph textAlign="center" mt={24}>
      {lines.filter(Boolean).join('\n')}
    </Paragraph>
  </Column>
);
