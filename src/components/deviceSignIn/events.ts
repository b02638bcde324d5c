/*
 * Turns a sensor status or a change of the setting into an analytics event. The table supplies the
 * wording, and `countDeviceEvent` fills in the sensor's name before sending it.
 */
import type { BiometricStatus } from '@/native/signIn/biometricAuthentication';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';

/** Action and label of each event, in which "[sensor]" is replaced by the sensor's name. */
const EVENTS = {
  AUTHENTICATED: ['[sensor] authenticated', '[sensor] enabled and authenticated on this device'],
  ENABLED: ['[sensor] enabled', '[sensor] enabled on this device'],
  DISABLED: ['[sensor] disabled', '[sensor] not enabled on this device'],
  'NOT ENROLLED': ['[sensor] not enrolled', '[sensor] available, but not setup'],
  'NO PASSCODE': ['[sensor] setup incomplete', '[sensor] enrolled and available, but no passcode is setup'],
  LOCKED: ['[sensor] locked', '[sensor] locked'],
  turnedOn: ['enable [sensor]', 'user has enabled [way] authentication'],
  turnedOff: ['disable [sensor]', 'user has disabled [way] authentication'],
} satisfies Partial<Record<BiometricStatus | 'turnedOn' | 'turnedOff', [string, string]>>;

/** Counts what signed-in members do with face or finger. */
export function countDeviceEvent(event: string, hasFaceId: boolean) {
  // Takes any string, so a status without an entry is skipped. `Object.hasOwn` also keeps out
  // inherited names such as `toString`.
  if (!Object.hasOwn(EVENTS, event)) return;
  // For `turnedOn` without Face ID, this gives "enable fingerprint auth" and "user has enabled
  // fingerprint authentication".
  const [action, label] = EVENTS[event as keyof typeof EVENTS].map(text =>
    fill(text, {
      sensor: hasFaceId ? 'Face ID' : 'fingerprint auth',
      way: hasFaceId ? 'Face ID' : 'fingerprint',
    }),
  );
  sendEvent('settings scenario', action, label);
}
