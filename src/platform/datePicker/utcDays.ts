/** The dialogs and calendars on the screen work with days of the phone's time zone, their callers with UTC. */
export const localDay = (utcDay: number): Date => {
  const day = new Date(utcDay);
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());
};

export const utcDay = (day: Date): number => Date.UTC(day.getFullYear(), day.getMonth(), day.getDate());
