import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

/** One group of components in their states. */
export const GalleryPage = ({ children }: { children: ReactNode }) => (
  <ScrollView>
    <Column p="$3" gap="$4">
      {children}
    </Column>
  </ScrollView>
);

/** One component under its name. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <Column gap="$2">
    <Paragraph size="$2" color="$textGrayColor">
      {name}
    </Paragraph>
    {children}
  </Column>
);
