import type { Position } from '../position/types';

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
