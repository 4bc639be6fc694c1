import { divIcon, marker, tooltip, type Map as LeafletMap, type Marker } from 'leaflet';

import { markerTestID } from './appearance';
import { pinSvg } from './leafletStyle';
import type { MapMarker, MapViewProps } from './types';

export const pinIcon = divIcon({
  html: pinSvg,
  className: 'map-pin',
  iconSize: [30, 38],
  iconAnchor: [15, 37],
});

/** The space between the callout and the edge of the map. */
const calloutMargin = 8;

/** The pins of one map and the callout that they share. */
export function createPins(map: LeafletMap, getProps: () => MapViewProps) {
  const pins = new Map<string, { pin: Marker; shown: MapMarker; isActive: boolean }>();
  const callout = tooltip({
    direction: 'top',
    offset: [0, -44],
    permanent: true,
    interactive: true,
    opacity: 1,
  });
  let calloutId = '';
  callout.on('click', () => getProps().onCalloutPress(calloutId));
  // Otherwise the click also reaches the map, which clears the selection.
  Object.assign(callout.options, { bubblingMouseEvents: false });

  function showCallout(id: string) {
    const entry = pins.get(id);
    if (!entry) return;
    calloutId = id;
    // Leaflet would take a string for HTML.
    const content = Object.assign(document.createElement('span'), { textContent: entry.shown.label });
    callout.setLatLng(entry.pin.getLatLng()).setContent(content).addTo(map);
    keepCalloutInside();
  }

  /** A label of a pin at the left or right edge of the map would be cut off. Without its pin, it is hidden. */
  function keepCalloutInside() {
    const label = callout.getElement();
    const position = callout.getLatLng();
    if (!label || !position) return;
    const { x } = map.latLngToContainerPoint(position);
    const width = map.getSize().x;
    const reach = label.offsetWidth / 2 + calloutMargin;
    label.style.marginLeft = `${Math.max(reach, Math.min(x, width - reach)) - x}px`;
    label.style.visibility = x < 0 || x > width ? 'hidden' : 'visible';
  }
  map.on('move', keepCalloutInside);

  function hideCallout(id: string) {
    if (id === calloutId) callout.remove();
  }

  function press(id: string) {
    const { activeMarkerId, onCalloutPress, onMarkerSelect } = getProps();
    showCallout(id);
    // The keyboard can't reach the callout, so the active pin stands in for it.
    if (id === activeMarkerId) onCalloutPress(id);
    else onMarkerSelect(id);
  }

  function add({ id, coordinates }: MapMarker) {
    return marker([coordinates.latitude, coordinates.longitude], { icon: pinIcon })
      .on('click', () => press(id))
      .on('keypress', ({ originalEvent }) => {
        if (originalEvent.key !== 'Enter' && originalEvent.key !== ' ') return;
        originalEvent.preventDefault();
        press(id);
      })
      .addTo(map);
  }

  function update({ markers, activeMarkerId, testID }: MapViewProps) {
    const ids = new Set(markers.map(({ id }) => id));
    pins.forEach(({ pin }, id) => {
      if (ids.has(id)) return;
      pin.remove();
      pins.delete(id);
      hideCallout(id);
    });
    markers.forEach((each) => {
      const isActive = each.id === activeMarkerId;
      const entry = pins.get(each.id);
      // A new selection changes only two pins.
      if (entry?.shown === each && entry.isActive === isActive) return;
      const pin = entry?.pin ?? add(each);
      pins.set(each.id, { pin, shown: each, isActive });
      pin
        .setLatLng([each.coordinates.latitude, each.coordinates.longitude])
        .setZIndexOffset(isActive ? 1000 : 0);
      const element = pin.getElement();
      element?.classList.toggle('is-active', isActive);
      element?.setAttribute('aria-label', each.label);
      element?.setAttribute('aria-current', String(isActive));
      element?.setAttribute('data-testid', markerTestID(testID, each.id, isActive));
    });
  }

  return { update, showCallout, hideCallout };
}
