export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
  isPreferred?: boolean;
}

export interface AlertRequest {
  title: string;
  message?: string;
  /** Defaults to a single "OK" button. */
  buttons?: AlertButton[];
  /** Whether tapping outside or pressing the back button dismisses the alert. */
  cancelable?: boolean;
}
