import { useEffect } from 'react';

import { preloadMap } from '@platform/map';
import { ANIMATION_TYPE } from '@ui/components/loadingAnimations';

import { SearchAnimation } from '../components/SearchAnimation';

/** Shown while pharmacies are searched. The map's code downloads in the meantime. */
export function PharmacySearchProgress() {
  useEffect(() => preloadMap(), []);
  return <SearchAnimation type={ANIMATION_TYPE.PHARMACY} />;
}
