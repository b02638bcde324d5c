import { readSecret, storeSecret } from '../storage/secureStore';
import { authenticateUser } from './sensor';

const TOKEN = 'refreshToken';

/** Browsers have no sensor that could lock anything. This supports the simulated one of `sensor.web.ts`. */
export const storeRefreshToken = (token: string) => storeSecret(TOKEN, token);
export const awaitRefreshToken = () => storeRefreshToken;
export const readRefreshToken = () => readSecret(TOKEN);
export const hasRefreshToken = async () => (await readSecret(TOKEN)) !== '';
export const setUpLock = authenticateUser;
export const unlockRefreshToken = authenticateUser;
export const lockRefreshToken = () => {};
