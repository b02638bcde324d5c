import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

interface Position {
  latitude: number;
  longitude: number;
}

const LONGEST_WAIT = 15_000;
const FRESH_FOR = 10_000;

const late = () => new Promise<undefined>(resolve => setTimeout(() => resolve(undefined), LONGEST_WAIT));

/**
 * Where the device is, if the member allows that to be known and the device finds out in time. Unless it `mayAsk` them,
 * what they have said before counts.
 */
export async function readPosition(mayAsk = true): Promise<Position | 'denied' | undefined> {
  try {
    const { granted } = await (mayAsk
      ? requestForegroundPermissionsAsync()
      : getForegroundPermissionsAsync());
    if (!granted) return 'denied';
    const known =
      (await getLastKnownPositionAsync({ maxAge: FRESH_FOR })) ??
      (await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), late()]));
    return known ? { latitude: known.coords.latitude, longitude: known.coords.longitude } : undefined;
  } catch {
    return undefined;
  }
}
