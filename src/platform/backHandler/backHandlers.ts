type BackHandler = () => void;

let handlers: readonly BackHandler[] = [];

/**
 * One handler for each open modal, menu and sheet. The browser's back button calls the latest (`useBrowserBack`), and
 * `whenUncovered` waits until there is none, also on phones.
 */
export const backHandlers = {
  add: (onBack: BackHandler) => {
    // A new function, since two modals may share a handler.
    const handler = () => onBack();
    handlers = [...handlers, handler];
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  },
  latest: () => handlers.at(-1),
};
