import { distanceBetweenCoordinates, type Coordinates } from '@core/utils/location';
import type { MapMarker, Region } from '@platform/map/types';

export const isSameRegion = (region: Region, other: Region | undefined) =>
  (['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const).every(
    (key) => region[key] === other?.[key],
  );

export const isMarkerInRegion = ({ coordinates }: MapMarker, region: Region) =>
  Math.abs(coordinates.latitude - region.latitude) <= region.latitudeDelta / 2 &&
  Math.abs(coordinates.longitude - region.longitude) <= region.longitudeDelta / 2;

/** The distance is in miles. Of equally close markers, the first one wins. */
export function closestMarkerToCoordinates(markers: readonly MapMarker[], coordinates: Coordinates) {
  let closest: { marker: MapMarker; distance: number } | undefined;
  for (const marker of markers) {
    const distance = distanceBetweenCoordinates(marker.coordinates, coordinates) ?? Infinity;
    if (distance < (closest?.distance ?? Infinity)) closest = { marker, distance };
  }
  return closest;
}

/** How much of the map's bottom the sheets cover. */
export function bottomPadding(isIos: boolean, isSheetShort: boolean, height: number, bottomInset: number) {
  if (isSheetShort) return Math.floor((isIos ? height - 100 : height) / 3);
  return bottomInset + (isIos ? 58 : 92);
}
