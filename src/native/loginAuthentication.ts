import { readSecret, storeSecret } from './secureStore';

/** What the device keeps for the next sign-in. */
const REFRESH_TOKEN = 'refreshToken';

export const readRefreshToken = () => readSecret(REFRESH_TOKEN);
export const storeRefreshToken = (token: string) => storeSecret(REFRESH_TOKEN, token);
