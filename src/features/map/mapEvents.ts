type MapEvent =
  | 'regionChangeComplete:initial'
  | 'regionChangeComplete:postInitial'
  | 'selectMarker:postValidMarker'
  | 'deselectMarker:postValidMarker';

/** The map sends no event when a call changes nothing, so every wait ends after this many milliseconds. */
export const longestWait = 1000;

/** Lets a step wait for the map's events. It continues after the handler that emitted the event has returned. */
export function createMapEvents() {
  const waits = new Set<{ event: MapEvent; remaining: number; end: () => void; cancel: () => void }>();

  return {
    waitFor: (event: MapEvent, times = 1) =>
      new Promise<void>((resolve) => {
        const cancel = () => {
          clearTimeout(timer);
          waits.delete(wait);
        };
        const end = () => {
          cancel();
          resolve();
        };
        const timer = setTimeout(end, longestWait);
        const wait = { event, remaining: times, end, cancel };
        waits.add(wait);
      }),

    emit: (event: MapEvent) =>
      waits.forEach((wait) => {
        if (wait.event === event && --wait.remaining === 0) wait.end();
      }),

    /** The steps that are waiting never continue. */
    abandonAll: () => waits.forEach(({ cancel }) => cancel()),
  };
}

export type MapEvents = ReturnType<typeof createMapEvents>;
