import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';

/** One group of components in their states. */
export const GalleryPage = ({ children }: { children: ReactNode }) => (
  <BaseScreen screenTitle={useRoute().name}>
    <Column p="$3" gap="$4">
      {children}
    </Column>
  </BaseScreen>
);

/** A labeled component sample. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <Column gap="$2">
    <Heading fontSize={12} lineHeight={18} fontWeight="400">
      {name}
    </Heading>
    {children}
  </Column>
);
