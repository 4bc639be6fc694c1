export interface Position {
  latitude: number;
  longitude: number;
}

/** Both in milliseconds. */
export interface PositionOptions {
  /** The maximum age of a cached position. */
  maximumAge: number;
  timeout: number;
}
