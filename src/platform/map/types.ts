import type { Ref } from 'react';

import type { Position } from '@platform/position/types';

/** The span of the visible map, in degrees. */
export interface RegionDelta {
  latitudeDelta: number;
  longitudeDelta: number;
}

export type Region = Position & RegionDelta;

export interface MapMarker {
  /** Unique within the list. */
  id: string;
  coordinates: Position;
  /** The callout's text and the pin's accessibility label. */
  label: string;
}

export interface MapViewHandle {
  fitToMarkers(): void;
  moveToRegion(region: Region, options: { animated: boolean }): void;
  /** The center of the part of the map that the bottom padding leaves visible. */
  getCenter(): Promise<Position>;
  /** On iOS, these two cause the same select and deselect events as a tap. */
  showCallout(id: string): void;
  hideCallout(id: string): void;
}

export interface MapViewProps {
  /** Read once. */
  initialRegion: Region;
  markers: readonly MapMarker[];
  activeMarkerId?: string;
  /** The height that sheets cover; the camera centers on the rest. */
  bottomPadding: number;
  isDark: boolean;
  showCurrentLocation: boolean;
  /** Accessibility labels of the browser's map and its controls. */
  labels: { map: string; zoomIn: string; zoomOut: string };
  testID: string;
  /** Also called when no map can be shown, so the rest of the screen still works. `ref` then stays empty. */
  onReady: () => void;
  onRegionChangeComplete: (region: Region) => void;
  /** A press outside the pins. */
  onPress: () => void;
  onMarkerSelect: (id: string) => void;
  onMarkerDeselect: () => void;
  onCalloutPress: (id: string) => void;
  /** Android only: a press on a place of the base map, which doesn't count as a press on the map. */
  onPointOfInterestPress: (coordinates: Position) => void;
  ref: Ref<MapViewHandle>;
}

/** A picture of one place with a pin; it takes no gestures. */
export interface StillMapProps {
  region: Region;
  identifier?: string;
  isDark: boolean;
  markerTestID: string;
}
