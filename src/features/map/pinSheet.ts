import { create } from 'zustand';

/** Whether a pin's sheet covers the lower part of the screen. Its state in the slice also outlasts a covered map. */
export const usePinSheet = create(() => ({ isShown: false }));
