import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';

import type { Position, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

const failAfter = (timeout: number) =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The position was not found in time.')), timeout);
  });

/** Requires the location permission. Rejects on timeout. */
export async function readPosition({ maximumAge, timeout }: PositionOptions): Promise<Position> {
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  const { coords } =
    known ?? (await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), failAfter(timeout)]));
  return { latitude: coords.latitude, longitude: coords.longitude };
}
