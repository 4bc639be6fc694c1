import type { ComponentType } from 'react';

import { Column } from '@ui/primitives/Box';
import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { CardGallery } from './CardGallery';
import { IconGallery, PictureGallery } from './DrawingGallery';
import { FieldGallery } from './FieldGallery';
import { TextGallery } from './TextGallery';

/** Each group of components has a file here; add yours under the name that its address uses. */
const groups: Record<string, ComponentType> = {
  cards: CardGallery,
  fields: FieldGallery,
  icons: IconGallery,
  pictures: PictureGallery,
  text: TextGallery,
};

interface GalleryProps {
  group: string;
  scheme?: 'light' | 'dark';
}

/** Every component in every state, to look at while building. Part of development builds only. */
export const Gallery = ({ group, scheme }: GalleryProps) => {
  const Group = groups[group] ?? TextGallery;
  return (
    <ThemeProvider scheme={scheme}>
      <Column flex={1} bg="$background">
        <Group />
      </Column>
    </ThemeProvider>
  );
};
