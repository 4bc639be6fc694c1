/** Shown behind the tiles, and in place of a map that is unavailable. */
export const surfaceColor = (isDark: boolean) => (isDark ? '#23262d' : '#f1efe9');

export const calloutColors = (isDark: boolean) =>
  isDark ? { background: '#2c2c2e', text: '#ffffff' } : { background: '#ffffff', text: '#1c1c1e' };

export const markerTestID = (mapTestID: string, id: string, isActive: boolean) =>
  `${mapTestID}-marker-${id}${isActive ? '-active' : ''}`;
