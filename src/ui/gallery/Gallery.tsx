import type { ComponentType } from 'react';

import { registerTexts } from '@resources/i18n';
import { generalComponentTexts } from '@resources/translations/components/general';
import { globalTextsInUse } from '@resources/translations/global/inUse';
import { Column } from '@ui/primitives/Box';
import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { AnimationGallery } from './AnimationGallery';
import { CardGallery } from './CardGallery';
import { ChoiceGallery } from './ChoiceGallery';
import { ControlsGallery } from './ControlsGallery';
import { DateGallery } from './DateGallery';
import { IconGallery, PictureGallery } from './DrawingGallery';
import { FieldGallery } from './FieldGallery';
import { MessagesGallery } from './MessagesGallery';
import { MovingContainersGallery } from './MovingContainersGallery';
import { ScreenGallery } from './ScreenGallery';
import { StatesGallery } from './StatesGallery';
import { TextGallery } from './TextGallery';

registerTexts({ components: generalComponentTexts, global: globalTextsInUse });

/** Each group of components has a file here; add yours under the name that its address uses. */
const groups: Record<string, ComponentType> = {
  animations: AnimationGallery,
  cards: CardGallery,
  choices: ChoiceGallery,
  dates: DateGallery,
  fields: FieldGallery,
  icons: IconGallery,
  pictures: PictureGallery,
  controls: ControlsGallery,
  messages: MessagesGallery,
  moving: MovingContainersGallery,
  screen: ScreenGallery,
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
