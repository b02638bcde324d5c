import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { readLockedSecret, readSecret, storeLockedSecret, storeSecret } from './secureStore';
import { type PromptAnswer, readSensor } from './sensor';

const TOKEN = 'refreshToken';
const KEY = 'refreshTokenKey';

/** Held while the member is signed in, so that renewing the token asks nobody. */
let key: AESEncryptionKey | undefined;

async function newKey() {
  const made = await AESEncryptionKey.generate();
  await storeLockedSecret(KEY, await made.encoded('base64'));
  key = made;
  return made;
}

/** Seals the token with a key that only the member's face or finger brings back. An empty one removes both. */
export async function storeRefreshToken(token: string) {
  if (!token) {
    key = undefined;
    await Promise.all([storeSecret(TOKEN, ''), storeSecret(KEY, '')]);
    return;
  }
  const sealed = await aesEncryptAsync(btoa(token), key ?? (await newKey()));
  await storeSecret(TOKEN, await sealed.combined('base64'));
}

export const hasRefreshToken = async () => (await readSecret(TOKEN)) !== '';

/** "" while the key is locked away. */
export async function readRefreshToken() {
  const sealed = await readSecret(TOKEN);
  if (!key || !sealed) return '';
  const open = aesDecryptAsync(AESSealedData.fromCombined(sealed), key, { output: 'base64' });
  return open.then(atob, () => '');
}

/**
 * Has the system ask for face or finger, and takes the key that it then gives out. Faces or fingers that were added
 * since make the system forget the key: the member is let through, but there is no token to sign in with.
 */
export async function unlockRefreshToken(prompt: string, _cancel: string): Promise<PromptAnswer> {
  try {
    const stored = await readLockedSecret(KEY, prompt);
    key = stored ? await AESEncryptionKey.import(stored, 'base64') : undefined;
    return 'AUTHENTICATED';
  } catch (error) {
    const sensor = await readSensor();
    if (sensor === 'UNAVAILABLE') return 'NOT ENROLLED';
    if (sensor !== 'READY') return sensor;
    return /cancel/i.test(String(error)) ? 'USER CANCEL' : 'AUTH FAILED';
  }
}

export function lockRefreshToken() {
  key = undefined;
}
