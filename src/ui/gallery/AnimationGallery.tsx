import { useState } from 'react';
import { View } from 'react-native';

import { searchAnimations } from '@resources/animations/searchAnimations';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { Button } from '../components/Button';
import { LoadingAnimation } from '../components/LoadingAnimation';

const searches = Object.values(searchAnimations);

/** The animations that play while a search runs, one at a time as a member sees them. */
export const AnimationGallery = () => {
  const scheme = useIsDarkMode() ? 'dark' : 'light';
  const [shown, setShown] = useState(0);
  const languages = searches[Math.floor(shown / 2) % searches.length];
  const animation = (shown % 2 ? languages.es : languages.en)[scheme];
  return (
    <>
      <View style={{ flex: 1 }}>
        <LoadingAnimation animation={animation} testId="search-animation" />
      </View>
      <Button buttonText={animation.caption} onPress={() => setShown(shown + 1)} />
    </>
  );
};
