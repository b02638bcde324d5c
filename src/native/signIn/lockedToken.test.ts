import type * as store from 'expo-secure-store';
import { Platform } from 'react-native';
import {
  awaitRefreshToken,
  hasRefreshToken,
  lockRefreshToken,
  readRefreshToken,
  setUpLock,
  storeRefreshToken,
  unlockRefreshToken,
} from './lockedToken';

const mockItems = new Map<string, { value: string; isLocked: boolean }>();
const mockPrompt = jest.fn(async () => {});
const mockPhone = Platform;
const { OS } = Platform;

afterEach(() => {
  Platform.OS = OS;
  mockItems.clear();
  mockPrompt.mockClear();
});
jest.mock('expo-secure-store', () => ({
  setItemAsync: async (key: string, value: string, options?: store.SecureStoreOptions) => {
    const isLocked = options?.requireAuthentication ?? false;
    if (isLocked && mockPhone.OS === 'android') await mockPrompt();
    mockItems.set(key, { value, isLocked });
  },
  deleteItemAsync: async (key: string) => void mockItems.delete(key),
  getItemAsync: async (key: string) => {
    const item = mockItems.get(key);
    if (item?.isLocked) await mockPrompt();
    return item?.value ?? null;
  },
}));
jest.mock('./sensor', () => ({
  readSensor: async () => 'READY',
  authenticateUser: async () => {
    await mockPrompt();
    return 'AUTHENTICATED';
  },
}));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

test('the token opens to the system’s check alone, once for each session', async () => {
  await setUpLock('Sign in', 'Cancel');
  mockPrompt.mockClear();
  await storeRefreshToken('first');
  await storeRefreshToken('renewed');
  expect(await readRefreshToken()).toBe('renewed');
  expect(mockPrompt).not.toHaveBeenCalled();
  const open = [...mockItems.values()].filter(({ isLocked }) => !isLocked);
  expect(open.map(({ value }) => atob(value)).join()).not.toContain('renewed');

  lockRefreshToken();
  expect(await readRefreshToken()).toBe('');
  mockPrompt.mockRejectedValueOnce(new Error('User canceled the operation.'));
  expect(await unlockRefreshToken('Sign in', 'Cancel')).toBe('USER CANCEL');
  expect(await readRefreshToken()).toBe('');
  expect(await unlockRefreshToken('Sign in', 'Cancel')).toBe('AUTHENTICATED');
  expect(await readRefreshToken()).toBe('renewed');

  const keepLate = awaitRefreshToken();
  lockRefreshToken();
  await keepLate('on its way at the sign-out');
  await unlockRefreshToken('Sign in', 'Cancel');
  expect(await readRefreshToken()).toBe('on its way at the sign-out');
});

test.each(['android', 'ios'] as const)(
  'on %s the member shows face or finger once to keep the sign-in',
  async system => {
    Platform.OS = system;
    expect(await setUpLock('Sign in', 'Cancel')).toBe('AUTHENTICATED');
    await storeRefreshToken('first');
    expect(mockPrompt).toHaveBeenCalledTimes(1);
    expect(await readRefreshToken()).toBe('first');
  },
);

test('a key that the system has thrown away takes the token with it', async () => {
  await setUpLock('Sign in', 'Cancel');
  await storeRefreshToken('first');
  lockRefreshToken();
  for (const [name, { isLocked }] of mockItems) if (isLocked) mockItems.delete(name);
  expect(await unlockRefreshToken('Sign in', 'Cancel')).toBe('FORGOTTEN');
  expect(await hasRefreshToken()).toBe(false);
});
