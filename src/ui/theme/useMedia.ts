import { useWindowDimensions } from 'react-native';

import { uiKitConfig } from './uiKitConfig';

/** The active screen width breakpoint: `const { tablet } = useMedia();`. */
export const useMedia = (): { phone: boolean; tablet: boolean } => {
  const tablet = useWindowDimensions().width >= uiKitConfig.media.tablet.minWidth;
  return { phone: !tablet, tablet };
};
