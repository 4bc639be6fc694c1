import { create } from 'zustand';

/** The URL of the running sandbox conversation. A native chat module shows its own screens instead. */
export const useConversationPage = create<{ url?: string }>()(() => ({}));
