import { LoadingAnimation } from '@ui/components/LoadingAnimation';
import { getCorrectAnimation, type AnimationType } from '@ui/components/loadingAnimations';
import { Column } from '@ui/primitives/Box';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

/** Fills the rest of a screen that doesn't scroll. */
export const SearchAnimation = ({ type }: { type: AnimationType }) => (
  <Column flex={1}>
    <LoadingAnimation
      animation={getCorrectAnimation(type, useIsDarkMode())}
      testId={`${type}-loading-animation`}
    />
  </Column>
);
