import { registerMemberData } from '@core/session/memberData';

/** In milliseconds. Many backends read from copies of the data, which lag behind by less than this. */
const longestLag = 60_000;

/**
 * Keeps the changes that the server has confirmed lately. Apply them to every response. It may already include none, some
 * or all of them, and the result must be the same.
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
    /** Applies the changes in their order, except the expired ones, which the response includes. */
    applyTo(response: Data): Data {
      saves = saves.filter((save) => !isExpired(save));
      return saves.reduce((data, { change }) => change(data), response);
    },
    /** Whether a change has expired since the last response. The next response then shows what the server has stored. */
    hasExpired: (): boolean => saves.some(isExpired),
  };
}
