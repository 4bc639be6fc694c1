import type { ComponentType } from 'react';

import { registerTexts } from '@resources/i18n';
import { generalComponentTexts } from '@resources/translations/components/general';
import { Column } from '@ui/primitives/Box';
import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { CardGallery } from './CardGallery';
import { ControlsGallery } from './ControlsGallery';
import { IconGallery, PictureGallery } from './DrawingGallery';
import { FieldGallery } from './FieldGallery';
import { MessagesGallery } from './MessagesGallery';
import { StatesGallery } from './StatesGallery';
import { TextGallery } from './TextGallery';

registerTexts({ components: generalComponentTexts });

/** Each group of components has a file here; add yours under the name that its address uses. */
const groups: Record<string, ComponentType> = {
  cards: CardGallery,
  fields: FieldGallery,
  icons: IconGallery,
  pictures: PictureGallery,
  controls: ControlsGallery,
  messages: MessagesGallery,
  states: StatesGallery,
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
