import type { settings } from '@/session/settings';

type Settings = ReturnType<typeof settings.read>;
type DeviceFlags = Pick<
  Settings,
  'credentialStored' | 'touchEnabled' | 'saveUserIdStored' | 'saveUserIdEnabled'
>;

interface KnownUsers {
  /** The user id on the screen, possibly masked. */
  shown: string;
  /** The user id of the stored sign-in. */
  credentials: string;
  saved: string;
}

/** What a way of signing in would remove from the device. The member is asked first. */
export type Loss = 'biometrics' | 'savedUserId' | 'everything';

/** The first two characters, followed by asterisks. */
export const maskUserId = (userId: string) => userId.slice(0, 2).padEnd(userId.length, '*');

const isShown = (userId: string, shown: string) =>
  [userId, maskUserId(userId)].some(form => form.toLowerCase() === shown.toLowerCase());

/** Anybody can sign in with a password, so what the device has stored for somebody else must be removed. */
export function lossByPassword(flags: DeviceFlags, { shown, credentials, saved }: KnownUsers) {
  const { credentialStored, touchEnabled, saveUserIdStored, saveUserIdEnabled } = flags;
  if (credentialStored && touchEnabled) return 'biometrics';
  const kept = credentialStored ? credentials : saved;
  if (!kept) return undefined;
  if (saveUserIdStored && !saveUserIdEnabled) return 'savedUserId';
  if (isShown(kept, shown)) return undefined;
  if (saveUserIdStored) return credentialStored ? 'everything' : 'savedUserId';
  return credentialStored ? 'biometrics' : undefined;
}

export function lossByBiometrics(flags: DeviceFlags, { shown, credentials }: KnownUsers) {
  if (shown && !isShown(credentials, shown)) return 'biometrics';
  return flags.saveUserIdStored && !flags.saveUserIdEnabled ? 'savedUserId' : undefined;
}
