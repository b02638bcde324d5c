import { AESEncryptionKey, aesEncryptAsync } from 'expo-crypto';
import { Platform } from 'react-native';
import { openWith } from '../storage/openWith';
import { readLockedSecret, readSecret, storeLockedSecret, storeSecret } from '../storage/secureStore';
import { authenticateUser, type PromptAnswer, readSensor } from './sensor';

const TOKEN = 'refreshToken';
const KEY = 'refreshTokenKey';

/** "FORGOTTEN": faces or fingers were added to the phone since, and the system has thrown the key away. */
export type UnlockAnswer = PromptAnswer | 'FORGOTTEN';

/** Held while the member is signed in, so that renewing the token asks nobody. */
let key: AESEncryptionKey | undefined;

/** What the system says when it gives out or takes in nothing. */
async function answerOf(error: unknown): Promise<PromptAnswer> {
  const sensor = await readSensor();
  if (sensor === 'UNAVAILABLE') return 'NOT ENROLLED';
  if (sensor !== 'READY') return sensor;
  if (/lockout/i.test(String(error))) return 'LOCKED';
  return /cancel/i.test(String(error)) ? 'USER CANCEL' : 'AUTH FAILED';
}

/** Makes the key that the token is sealed with, and has the system lock it. The member shows face or finger once. */
export async function setUpLock(prompt: string, cancel: string): Promise<PromptAnswer> {
  if (Platform.OS !== 'android') {
    const answer = await authenticateUser(prompt, cancel);
    if (answer !== 'AUTHENTICATED') return answer;
  }
  try {
    const made = await AESEncryptionKey.generate();
    await storeLockedSecret(KEY, await made.encoded('base64'), prompt);
    key = made;
    return 'AUTHENTICATED';
  } catch (error) {
    return answerOf(error);
  }
}

async function sealToken(token: string, sealing: AESEncryptionKey) {
  const sealed = await aesEncryptAsync(btoa(token), sealing);
  await storeSecret(TOKEN, await sealed.combined('base64'));
}

/** Stores a token that is on its way now, also once the key is locked away. */
export function awaitRefreshToken() {
  const held = key;
  return async (token: string) => {
    if (held) await sealToken(token, held);
  };
}

/** Seals the token with the key that is set up or unlocked. An empty one removes both. */
export async function storeRefreshToken(token: string) {
  if (!token) {
    key = undefined;
    await Promise.all([storeSecret(TOKEN, ''), storeSecret(KEY, '')]);
    return;
  }
  if (!key) throw new Error('There is no key to seal the token with.');
  await sealToken(token, key);
}

export const hasRefreshToken = async () => (await readSecret(TOKEN)) !== '';

/** "" while the key is locked away. */
export async function readRefreshToken() {
  const sealed = await readSecret(TOKEN);
  if (!key || !sealed) return '';
  return openWith(key, sealed).catch(() => '');
}

/** Has the system ask for face or finger, and takes the key that it then gives out. */
export async function unlockRefreshToken(prompt: string, _cancel: string): Promise<UnlockAnswer> {
  try {
    const stored = await readLockedSecret(KEY, prompt);
    if (stored) {
      key = await AESEncryptionKey.import(stored, 'base64');
      return 'AUTHENTICATED';
    }
  } catch (error) {
    return answerOf(error);
  }
  await storeRefreshToken('');
  return 'FORGOTTEN';
}

export function lockRefreshToken() {
  key = undefined;
}
