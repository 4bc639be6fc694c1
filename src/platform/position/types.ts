export interface Position {
  latitude: number;
  longitude: number;
}

/** Both in milliseconds. */
export interface PositionOptions {
  /** How old a position that is already known may be. */
  maximumAge: number;
  timeout: number;
}
