type BackHandler = () => void;

let handlers: readonly BackHandler[] = [];
let onAdd: (() => void) | undefined;

/** One handler for each open modal, menu and sheet. The browser's back button calls the latest, see `useBrowserBack`. */
export const backHandlers = {
  add: (onBack: BackHandler) => {
    // A new function, since two modals may share a handler.
    const handler = () => onBack();
    handlers = [...handlers, handler];
    onAdd?.();
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  },
  latest: () => handlers.at(-1),
  /** Calls the listener when a handler is added, which the back button needs a history entry for. */
  listen: (listener: () => void) => {
    onAdd = listener;
    return () => {
      onAdd = undefined;
    };
  },
};
