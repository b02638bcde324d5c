import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  type LocalAuthenticationError,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

export type SensorState = 'READY' | 'NOT ENROLLED' | 'NO PASSCODE' | 'LOCKED' | 'UNAVAILABLE';

/** How the system's request for a face or finger ended. "DISABLED": the member would rather type. */
export type PromptAnswer =
  | 'AUTHENTICATED'
  | 'AUTH FAILED'
  | 'DISABLED'
  | 'USER CANCEL'
  | 'SYSTEM CANCEL'
  | 'NO PASSCODE'
  | 'NOT ENROLLED'
  | 'LOCKED';

const ANSWERS: Partial<Record<LocalAuthenticationError, PromptAnswer>> = {
  user_cancel: 'USER CANCEL',
  user_fallback: 'DISABLED',
  app_cancel: 'SYSTEM CANCEL',
  system_cancel: 'SYSTEM CANCEL',
  timeout: 'SYSTEM CANCEL',
  passcode_not_set: 'NO PASSCODE',
  not_enrolled: 'NOT ENROLLED',
  // The phone's settings don't let the app use the sensor.
  not_available: 'NOT ENROLLED',
  lockout: 'LOCKED',
};

export async function readSensor(): Promise<SensorState> {
  if (!(await hasHardwareAsync())) return 'UNAVAILABLE';
  const level = await getEnrolledLevelAsync();
  if (level === SecurityLevel.NONE) return 'NO PASSCODE';
  if (!(await isEnrolledAsync())) return 'NOT ENROLLED';
  // Some Android phones recognise a face from a flat picture, which their own secure store doesn't trust.
  if (level === SecurityLevel.BIOMETRIC_WEAK) {
    const sensors = await supportedAuthenticationTypesAsync();
    return sensors.includes(AuthenticationType.FINGERPRINT) ? 'NOT ENROLLED' : 'UNAVAILABLE';
  }
  // A locked iPhone sensor still has its faces, but for now the phone accepts only the passcode.
  return level === SecurityLevel.SECRET ? 'LOCKED' : 'READY';
}

export const hasFaceId = async () =>
  Platform.OS === 'ios' &&
  (await supportedAuthenticationTypesAsync()).includes(AuthenticationType.FACIAL_RECOGNITION);

/** Only the member's own face or finger counts, because others may know the passcode. */
export async function authenticateUser(promptMessage: string, cancelLabel: string): Promise<PromptAnswer> {
  const options = { promptMessage, cancelLabel, fallbackLabel: '', disableDeviceFallback: true };
  const result = await authenticateAsync(options);
  return result.success ? 'AUTHENTICATED' : (ANSWERS[result.error] ?? 'AUTH FAILED');
}
