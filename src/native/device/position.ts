import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { inTime } from '../inTime';

interface Position {
  latitude: number;
  longitude: number;
}

const LONGEST_WAIT = 15_000;
const FRESH_FOR = 10_000;

/**
 * Where the device is, if the member allows it and the device finds out in time. Without `mayAsk` they aren't
 * asked, and their earlier answer counts.
 */
export async function readPosition(mayAsk = true): Promise<Position | 'denied' | undefined> {
  try {
    const { granted } = await (mayAsk
      ? requestForegroundPermissionsAsync()
      : getForegroundPermissionsAsync());
    if (!granted) return 'denied';
    const known =
      (await getLastKnownPositionAsync({ maxAge: FRESH_FOR })) ??
      (await inTime(getCurrentPositionAsync({ accuracy: Accuracy.High }), new Error('late'), LONGEST_WAIT));
    return { latitude: known.coords.latitude, longitude: known.coords.longitude };
  } catch {
    return undefined;
  }
}
