/** The only import of these screens: each module that imports a chunk adds the chunk's file names to the start-up code. */
export const loadChat = () => import('./LiveChatNavigator');
