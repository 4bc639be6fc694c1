type BackHandler = () => void;

let handlers: readonly BackHandler[] = [];
let onAdd: (() => void) | undefined;

/** The handlers that the browser's back button calls, see `useBrowserBack`. */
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
  count: () => handlers.length,
  latest: () => handlers.at(-1),
  /** Called whenever a handler is added, so that there is a history entry for the back button to leave. */
  listen: (listener: () => void) => {
    onAdd = listener;
    return () => {
      onAdd = undefined;
    };
  },
};
