import { readSecret, storeSecret } from '../storage/secureStore';

/** What the device stores for the next sign-in. Never a password: the app doesn't see any. */
const CREDENTIALS = 'credentials';
const USER_ID = 'userId';

/** Whose face or finger may use the refresh token; "" if nobody has agreed to that. */
export const readCredentials = () => readSecret(CREDENTIALS);
export const storeCredentials = (userId: string) => storeSecret(CREDENTIALS, userId);
export const removeCredentials = () => storeSecret(CREDENTIALS, '');

export const readUserId = () => readSecret(USER_ID);
export const storeUserId = (userId: string) => storeSecret(USER_ID, userId);
export const deleteUserId = () => storeSecret(USER_ID, '');
