import type { AnimationObject } from 'lottie-react-native';

import { captions } from './captions';

/** An animation that is fetched when it is first played, so that the start-up code doesn't carry it. */
export interface SearchAnimation {
  caption: string;
  load: () => Promise<AnimationObject>;
}

const animation = (caption: string, load: () => Promise<{ default: AnimationObject }>): SearchAnimation => ({
  caption,
  load: async () => (await load()).default,
});

/** The documents are written by scripts/animations. */
export const searchAnimations = {
  drug: {
    en: {
      light: animation(captions.drug.en, () => import('./documents/drug-en-light.json')),
      dark: animation(captions.drug.en, () => import('./documents/drug-en-dark.json')),
    },
    es: {
      light: animation(captions.drug.es, () => import('./documents/drug-es-light.json')),
      dark: animation(captions.drug.es, () => import('./documents/drug-es-dark.json')),
    },
  },
  pharmacy: {
    en: {
      light: animation(captions.pharmacy.en, () => import('./documents/pharmacy-en-light.json')),
      dark: animation(captions.pharmacy.en, () => import('./documents/pharmacy-en-dark.json')),
    },
    es: {
      light: animation(captions.pharmacy.es, () => import('./documents/pharmacy-es-light.json')),
      dark: animation(captions.pharmacy.es, () => import('./documents/pharmacy-es-dark.json')),
    },
  },
  pcp: {
    en: {
      light: animation(captions.pcp.en, () => import('./documents/pcp-en-light.json')),
      dark: animation(captions.pcp.en, () => import('./documents/pcp-en-dark.json')),
    },
    es: {
      light: animation(captions.pcp.es, () => import('./documents/pcp-es-light.json')),
      dark: animation(captions.pcp.es, () => import('./documents/pcp-es-dark.json')),
    },
  },
};

/** The frame that tells the story on its own, for those who want less motion; players look for this name too. */
export const stillFrameOf = ({ markers = [] }: AnimationObject): number =>
  markers.find(({ cm }) => cm === 'reduced motion')?.tm ?? 0;
