import { latLngBounds, point, type Map as LeafletMap } from 'leaflet';

import type { MapMarker, Region } from './types';

// Leaflet has no lasting padding, so these functions take the height that the sheets cover.

const visibleSize = (map: LeafletMap, bottomPadding: number) =>
  point(map.getSize().x, Math.max(1, map.getSize().y - bottomPadding));

export function visibleRegion(map: LeafletMap, bottomPadding: number): Region {
  const size = visibleSize(map, bottomPadding);
  const northWest = map.containerPointToLatLng([0, 0]);
  const southEast = map.containerPointToLatLng(size);
  const center = map.containerPointToLatLng(size.divideBy(2)).wrap();
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: northWest.lat - southEast.lat,
    longitudeDelta: southEast.lng - northWest.lng,
  };
}

const mayAnimate = () => !matchMedia('(prefers-reduced-motion: reduce)').matches;

export function showRegion(map: LeafletMap, region: Region, bottomPadding: number, animated: boolean) {
  // Only the width decides the zoom: the visible height changes with the sheets.
  const exactZoom = Math.log2((360 * Math.max(1, map.getSize().x)) / (256 * region.longitudeDelta));
  const zoom = Math.min(Math.round(exactZoom * 2) / 2, map.getMaxZoom());
  const center = map.project([region.latitude, region.longitude], zoom).add([0, bottomPadding / 2]);
  map.setView(map.unproject(center, zoom), zoom, { animate: animated && mayAnimate() });
}

export function showMarkers(map: LeafletMap, markers: readonly MapMarker[], bottomPadding: number) {
  const bounds = latLngBounds(
    markers.map(({ coordinates }) => [coordinates.latitude, coordinates.longitude]),
  );
  // The margins leave room for the pins, which rise above their coordinates, and for a callout above them.
  map.fitBounds(bounds, {
    paddingTopLeft: [32, 80],
    paddingBottomRight: [32, bottomPadding],
    maxZoom: 15,
    animate: false,
  });
}
