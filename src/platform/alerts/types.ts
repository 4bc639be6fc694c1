export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
  isPreferred?: boolean;
}

export interface AlertRequest {
  title: string;
  message?: string;
  /** One button named "OK" when absent. */
  buttons?: AlertButton[];
  /** Closes on a touch outside and on the back key. */
  cancelable?: boolean;
}
