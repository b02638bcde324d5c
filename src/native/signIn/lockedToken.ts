import { AESEncryptionKey, aesEncryptAsync } from 'expo-crypto';
import { Platform } from 'react-native';
import { openWith } from '../storage/openWith';
import { readLockedSecret, readSecret, storeLockedSecret, storeSecret } from '../storage/secureStore';
import { authenticateUser, type PromptAnswer, readSensor } from './sensor';

const TOKEN = 'refreshToken';
const KEY = 'refreshTokenKey';

/** "FORGOTTEN": the system has deleted the key, because faces or fingers were added to the phone since. */
export type UnlockAnswer = PromptAnswer | 'FORGOTTEN';

/** Kept while the member is signed in, so that renewing the token needs no face or finger. */
let key: AESEncryptionKey | undefined;

/** Why the system has refused to return or to store the key. */
async function answerOf(error: unknown): Promise<PromptAnswer> {
  const sensor = await readSensor();
  if (sensor === 'UNAVAILABLE') return 'NOT ENROLLED';
  if (sensor !== 'READY') return sensor;
  if (/lockout/i.test(String(error))) return 'LOCKED';
  return /cancel/i.test(String(error)) ? 'USER CANCEL' : 'AUTH FAILED';
}

/** Makes the key that seals the token, and has the system lock it. The member shows face or finger once. */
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

/** The returned function can store a token that is still on its way, even after the key was locked. */
export function awaitRefreshToken() {
  const held = key;
  return async (token: string) => {
    if (held) await sealToken(token, held);
  };
}

/** Seals the token with the current key. An empty token removes both. */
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

/** "" while the key is locked. */
export async function readRefreshToken() {
  const sealed = await readSecret(TOKEN);
  if (!key || !sealed) return '';
  return openWith(key, sealed).catch(() => '');
}

/** Makes the system ask for face or finger, and takes the key that it returns. */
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
