import type { Position, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

export const readPosition = ({ maximumAge, timeout }: PositionOptions): Promise<Position> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      { enableHighAccuracy: true, maximumAge, timeout },
    ),
  );
