import type * as store from 'expo-secure-store';
import { lockRefreshToken, readRefreshToken, storeRefreshToken, unlockRefreshToken } from './lockedToken';

const mockItems = new Map<string, { value: string; isLocked: boolean }>();
const mockPrompt = jest.fn(async () => {});
jest.mock('expo-secure-store', () => ({
  setItemAsync: async (key: string, value: string, options?: store.SecureStoreOptions) =>
    void mockItems.set(key, { value, isLocked: options?.requireAuthentication ?? false }),
  deleteItemAsync: async (key: string) => void mockItems.delete(key),
  getItemAsync: async (key: string) => {
    const item = mockItems.get(key);
    if (item?.isLocked) await mockPrompt();
    return item?.value ?? null;
  },
}));
jest.mock('./sensor', () => ({ readSensor: async () => 'READY' }));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

test('the token opens to the system’s check alone, once for each session', async () => {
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
});
