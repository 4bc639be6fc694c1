import type { ComponentType } from 'react';

import { AnimationGallery } from './AnimationGallery';
import { CardGallery } from './CardGallery';
import { CarouselGallery } from './CarouselGallery';
import { ChoiceGallery } from './ChoiceGallery';
import { ControlsGallery } from './ControlsGallery';
import { DateGallery } from './DateGallery';
import { FieldGallery } from './FieldGallery';
import { FormGallery } from './FormGallery';
import { IconGallery, PictureGallery } from './GraphicsGallery';
import { ListGallery } from './ListGallery';
import { MessagesGallery } from './MessagesGallery';
import { RenderCostGallery } from './RenderCostGallery';
import { ScreenGallery } from './ScreenGallery';
import { SheetGallery } from './SheetGallery';
import { StatesGallery } from './StatesGallery';
import { TextGallery } from './TextGallery';

/** Each component group has a file in this folder. Register new ones here, keyed by URL path. */
export const groups: Record<string, ComponentType> = {
  text: TextGallery,
  controls: ControlsGallery,
  fields: FieldGallery,
  form: FormGallery,
  choices: ChoiceGallery,
  dates: DateGallery,
  cards: CardGallery,
  list: ListGallery,
  messages: MessagesGallery,
  states: StatesGallery,
  screen: ScreenGallery,
  sheets: SheetGallery,
  carousel: CarouselGallery,
  icons: IconGallery,
  pictures: PictureGallery,
  animations: AnimationGallery,
  cost: RenderCostGallery,
};
