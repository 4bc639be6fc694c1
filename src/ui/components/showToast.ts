import { create } from 'zustand';

export interface ToastOptions {
  type: 'error' | 'successToast' | 'info';
  /** The title; only a "successToast" shows one. */
  text1?: string;
  text2?: string;
  /** Unless set, the toast stays until the member closes it. */
  autoHide?: boolean;
  /** Delay before auto-hiding, in milliseconds. */
  visibilityTime?: number;
  /** Distance from the top of the screen. */
  topOffset?: number;
  /** Called after the member has closed an "error" or "info" toast. */
  onClosePress?: () => void;
  /** An `onClosePress` in here takes precedence. */
  props?: { onClosePress?: () => void };
}

const defaultVisibilityTime = 5000;

/** The toast on screen, for `Toast`, which renders it. */
export const useShownToast = create<{ toast?: ToastOptions }>(() => ({}));

export const currentToast = (): ToastOptions | undefined => useShownToast.getState().toast;

let timer: ReturnType<typeof setTimeout> | undefined;

const show = (toast: ToastOptions | undefined) => {
  clearTimeout(timer);
  useShownToast.setState({ toast });
};

export const hideToast = (): void => show(undefined);

/** Hides the toast with this text, which a new attempt makes obsolete, but no other. */
export const retractToast = (text2: string): void => {
  if (currentToast()?.text2 === text2) hideToast();
};

/**
 * Shows a toast above the current screen. Can be called from anywhere; a new toast replaces the current one.
 */
export const showToast = ({ onClosePress, props, ...toast }: ToastOptions): void => {
  show({ ...toast, props: { onClosePress, ...props } });
  if (toast.autoHide) timer = setTimeout(hideToast, toast.visibilityTime ?? defaultVisibilityTime);
};
