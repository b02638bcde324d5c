import type { settings } from '@/session/settings';

type Settings = ReturnType<typeof settings.read>;
type DeviceFlags = Pick<
  Settings,
  'credentialStored' | 'touchEnabled' | 'saveUserIdStored' | 'saveUserIdEnabled'
>;

interface KnownUsers {
  /** On the screen, maybe masked. */
  shown: string;
  /** Whose face or finger opens the app. */
  credentials: string;
  saved: string;
}

/** What a way to sign in takes from the device. The member is asked before. */
export type Loss = 'biometrics' | 'savedUserId' | 'everything';

/** The first two characters, and an asterisk for each further one. */
export const maskUserId = (userId: string) => userId.slice(0, 2).padEnd(userId.length, '*');

const isShown = (userId: string, shown: string) =>
  [userId, maskUserId(userId)].some(form => form.toLowerCase() === shown.toLowerCase());

/** The password lets anybody in, so what the device keeps for somebody else has to go. */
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
