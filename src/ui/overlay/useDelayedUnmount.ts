import { useEffect, useState } from 'react';

/** Stays true for `exitDuration` ms after `isShown` turns false, so an exit animation can finish. */
export const useDelayedUnmount = (isShown: boolean, exitDuration: number): boolean => {
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);

  useEffect(() => {
    if (isShown) return undefined;
    const timer = setTimeout(() => setIsPresent(false), exitDuration);
    return () => clearTimeout(timer);
  }, [isShown, exitDuration]);

  return isShown || isPresent;
};
