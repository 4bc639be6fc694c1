import { registerMemberData } from '@core/session/memberData';

/** In milliseconds. Many backends read from copies of the data, which lag behind by less than this. */
const longestLag = 60_000;

/**
 * Keeps what the server has confirmed lately. Apply it to every response, which may be from before a change or after it.
 * So a change must leave data that already includes it as it is.
 */
export function createRecentSaves<Data>() {
  let saves: { change: (data: Data) => Data; savedAt: number }[] = [];
  registerMemberData(() => {
    saves = [];
  });
  const isExpired = ({ savedAt }: { savedAt: number }) => Date.now() - savedAt >= longestLag;

  return {
    add(change: (data: Data) => Data): void {
      saves.push({ change, savedAt: Date.now() });
    },
    /** Forgets the expired changes, which the response includes. */
    applyTo(response: Data): Data {
      saves = saves.filter((save) => !isExpired(save));
      return saves.reduce((data, { change }) => change(data), response);
    },
    /** Whether a change has expired since the last response, so that the next one shows what the server made of it. */
    hasExpired: (): boolean => saves.some(isExpired),
  };
}
