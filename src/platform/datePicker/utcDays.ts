/** Date pickers and calendars use the device's time zone; their callers use UTC. */
export const localDay = (utcDay: number): Date => {
  const day = new Date(utcDay);
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());
};

export const utcDay = (day: Date): number => Date.UTC(day.getFullYear(), day.getMonth(), day.getDate());
