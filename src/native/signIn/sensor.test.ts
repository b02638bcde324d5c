import * as phone from 'expo-local-authentication';
import { authenticateUser, readSensor } from './sensor';

jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  hasHardwareAsync: jest.fn(),
  getEnrolledLevelAsync: jest.fn(),
  isEnrolledAsync: jest.fn(),
  authenticateAsync: jest.fn(),
  supportedAuthenticationTypesAsync: jest.fn(),
}));
const {
  hasHardwareAsync,
  getEnrolledLevelAsync,
  isEnrolledAsync,
  authenticateAsync,
  supportedAuthenticationTypesAsync,
} = jest.mocked(phone);
const { FINGERPRINT, FACIAL_RECOGNITION } = phone.AuthenticationType;
const { NONE, SECRET, BIOMETRIC_WEAK, BIOMETRIC_STRONG } = phone.SecurityLevel;

test.each([
  ['UNAVAILABLE', false, SECRET, false],
  ['NO PASSCODE', true, NONE, false],
  ['NOT ENROLLED', true, SECRET, false],
  ['LOCKED', true, SECRET, true],
  ['READY', true, BIOMETRIC_STRONG, true],
  // A picture could fool this phone's face recognition. If it has a reader, a finger can still be set up.
  ['NOT ENROLLED', true, BIOMETRIC_WEAK, true, [FACIAL_RECOGNITION, FINGERPRINT]],
  ['UNAVAILABLE', true, BIOMETRIC_WEAK, true, [FACIAL_RECOGNITION]],
])('a sensor is "%s"', async (state, isThere, level, knowsSomebody, kinds = []) => {
  supportedAuthenticationTypesAsync.mockResolvedValue(kinds);
  hasHardwareAsync.mockResolvedValue(isThere);
  getEnrolledLevelAsync.mockResolvedValue(level);
  isEnrolledAsync.mockResolvedValue(knowsSomebody);
  expect(await readSensor()).toBe(state);
});

test('a failure that the app does not know lets nobody in', async () => {
  authenticateAsync.mockResolvedValue({ success: false, error: 'unable_to_process' });
  expect(await authenticateUser('Sign in', 'Cancel')).toBe('AUTH FAILED');
});

test.each([
  ['localhost', 'READY'],
  ['plan.example', 'UNAVAILABLE'],
])('at %s, a sensor that somebody describes to the browser is "%s"', async (hostname, state) => {
  const browser: typeof import('./sensor') = jest.requireActual('./sensor.web');
  Object.assign(globalThis, {
    location: { hostname },
    sessionStorage: { getItem: () => '{"state": "READY"}' },
  });
  expect(await browser.readSensor()).toBe(state);
});
