import { useState } from 'react';

import { searchAnimations } from '@resources/animations/searchAnimations';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { LoadingAnimation } from '@ui/components/LoadingAnimation';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

const searches = Object.values(searchAnimations);

/** The search loading animations, shown one at a time as in the app. */
export const AnimationGallery = () => {
  const scheme = useIsDarkMode() ? 'dark' : 'light';
  const [shown, setShown] = useState(0);
  const languages = searches[Math.floor(shown / 2) % searches.length];
  const animation = (shown % 2 ? languages.es : languages.en)[scheme];
  return (
    <BaseScreen
      screenTitle="animations"
      embedInScrollView={false}
      stickyFooter={<Button buttonText={animation.caption} onPress={() => setShown(shown + 1)} />}
    >
      <LoadingAnimation animation={animation} testId="search-animation" />
    </BaseScreen>
  );
};
