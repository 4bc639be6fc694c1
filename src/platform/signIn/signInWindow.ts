import { create } from 'zustand';

interface SignInWindow {
  /** Brings the sign-in pages to the front, or opens them again. */
  show?: () => void;
  cancel?: () => void;
}

/**
 * Set while the member is on sign-in pages in a window of their own. On phones they cover the app instead, and it
 * stays empty.
 */
export const useSignInWindow = create<SignInWindow>()(() => ({}));
