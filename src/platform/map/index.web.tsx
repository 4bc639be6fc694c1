import { useEffect, useEffectEvent, useState } from 'react';

import type * as LeafletViews from './LeafletViews';
import { surfaceColor } from './appearance';
import type { MapViewProps, StillMapProps } from './types';

let loaded: typeof LeafletViews | undefined;

const load = async () => (loaded = await import('./LeafletViews'));

/** Starts the download for a map that is about to be shown. If it fails, that map tries again and handles the error. */
export const preloadMap = (): void => void load().catch(() => undefined);

/** Leaflet is downloaded with the first map. After a failed download, the next map tries again. */
function useLeafletViews(onUnavailable?: () => void) {
  const [views, setViews] = useState(loaded);
  const reportUnavailable = useEffectEvent(() => onUnavailable?.());
  useEffect(() => {
    let isMounted = true;
    load().then(setViews, () => isMounted && reportUnavailable());
    return () => {
      isMounted = false;
    };
  }, []);
  return views;
}

const PlainSurface = ({ isDark }: { isDark: boolean }) => (
  <div style={{ position: 'absolute', inset: 0, background: surfaceColor(isDark) }} />
);

export function MapView(props: MapViewProps) {
  const views = useLeafletViews(props.onReady);
  return views ? <views.LeafletMap {...props} /> : <PlainSurface isDark={props.isDark} />;
}

export function StillMap(props: StillMapProps) {
  const views = useLeafletViews();
  return views ? <views.LeafletStillMap {...props} /> : <PlainSurface isDark={props.isDark} />;
}
