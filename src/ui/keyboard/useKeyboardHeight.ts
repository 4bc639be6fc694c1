/** Only Android needs the height: iOS and browsers keep the focused field above the keyboard themselves. */
export const useKeyboardHeight = (): number => 0;
