export interface SwitchThumbProps {
  size: number;
  /** Distance from the track's left end. */
  offset: number;
  testID?: string;
}
