import { jwtDecode } from 'jwt-decode';
import type { SignedIn } from '@/native/identityProvider';

/** Seconds before its end at which a token counts as about to expire. */
const EXPIRY_MARGIN = 120;

export type RefreshReason = 'accessTokenExpiry' | 'biometricsLogin';

let accessToken: string | undefined;
let refreshToken: string | undefined;
let idToken: string | null = null;
let lastReported: string | undefined;
let reportExpiry: ((reason: RefreshReason) => void) | undefined;
let session = 0;

const secondsLeft = (token: string) => {
  try {
    const { exp } = jwtDecode(token);
    return exp === undefined ? Number.POSITIVE_INFINITY : exp - Math.floor(Date.now() / 1000);
  } catch {
    // A token that can't be read is for the back end to judge.
    return Number.POSITIVE_INFINITY;
  }
};

/** The provider names the member in every access token. */
export function userIdIn(token: string | null) {
  try {
    return jwtDecode(token ?? '').sub ?? '';
  } catch {
    return '';
  }
}

/** Keeps the tokens it is given, reports once when the access token is about to expire, and returns that token. */
export function storeAccessTokenForAPI(tokens?: Partial<SignedIn>): string | undefined {
  if (tokens?.accessToken) {
    accessToken = tokens.accessToken;
    refreshToken = tokens.refreshToken;
    idToken = tokens.idToken ?? idToken;
  }
  if (accessToken && accessToken !== lastReported && secondsLeft(accessToken) <= EXPIRY_MARGIN) {
    lastReported = accessToken;
    reportExpiry?.('accessTokenExpiry');
  }
  return accessToken;
}

export function saveGenerateRefreshTokenAction(callback: (reason: RefreshReason) => void) {
  reportExpiry = callback;
}

export const getRefreshTokenForAPI = () => refreshToken;
export const getIdToken = () => idToken;

/** Tells sessions apart: what was asked in one must not be answered in the next. */
export const getSession = () => session;

/** Ends the session on this device: the next member starts without any token of this one. */
export function clearTokens() {
  session += 1;
  accessToken = undefined;
  refreshToken = undefined;
  lastReported = undefined;
  idToken = null;
}
