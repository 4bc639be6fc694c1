import { useEffect, useState, type ComponentType } from 'react';

/** The navigator of a tab whose code is still loading when the tab opens. */
export function mountLate(Navigator: ComponentType) {
  return function LateNavigator() {
    const [isLoaded, setIsLoaded] = useState(false);
    useEffect(() => setIsLoaded(true), []);
    return isLoaded && <Navigator />;
  };
}
