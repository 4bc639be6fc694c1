/** No-op on native, where the screen transition outlasts a double tap. */
export const useDoubleClickGuard = (): void => undefined;
