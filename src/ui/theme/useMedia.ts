import { uiKitConfig } from './uiKitConfig';
import { useAppDimensions } from './useAppDimensions';

/** The active screen width breakpoint: `const { tablet } = useMedia();`. */
export const useMedia = (): { phone: boolean; tablet: boolean } => {
  const tablet = useAppDimensions().width >= uiKitConfig.media.tablet.minWidth;
  return { phone: !tablet, tablet };
};
