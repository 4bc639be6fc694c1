export interface SwitchThumbProps {
  size: number;
  /** Offset from the left edge of the track. */
  offset: number;
  testID?: string;
}
