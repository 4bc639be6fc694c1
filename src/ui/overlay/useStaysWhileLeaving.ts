import { useEffect, useState } from 'react';

/** Still true for this many milliseconds after the value has turned false, so that what it shows can leave. */
export const useStaysWhileLeaving = (isShown: boolean, leavingTime: number): boolean => {
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);

  useEffect(() => {
    if (isShown) return undefined;
    const timer = setTimeout(() => setIsPresent(false), leavingTime);
    return () => clearTimeout(timer);
  }, [isShown, leavingTime]);

  return isShown || isPresent;
};
