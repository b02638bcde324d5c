import { jwtDecode } from 'jwt-decode';
import { Platform } from 'react-native';
import { startStopwatch } from '@/native/device/stopwatch';
import { lockRefreshToken } from '@/native/signIn/lockedToken';
import type { SignedIn } from '@/native/signIn/redeem';
import type { Contract } from '@/services/member/session';
import type { BackEnd } from '@/services/operation';
import { BACK_ENDS } from '@/services/urlConfig';

/** In seconds: a token with less time left counts as about to expire. */
const EXPIRY_MARGIN = 120;

export type RefreshReason = 'accessTokenExpiry' | 'biometricsLogin';

/** In milliseconds. So soon after a sign-in, the member still holds the device. */
const JUST_NOW = 5 * 60_000;
/** In milliseconds after a session, for what it was still sending. */
const GRACE = 5000;

let accessToken: string | undefined;
/** In milliseconds: how long ago this session began. */
let sessionAge = () => Number.POSITIVE_INFINITY;
let refreshToken: string | undefined;
let idToken: string | null = null;
let lastReported: string | undefined;
let reportExpiry: ((reason: RefreshReason) => unknown) | undefined;
/** The renewal in progress, and the access token that it replaces. */
let renewal: { of?: string; end: Promise<unknown> } | undefined;
/** Tells the back end which plan is open. Set as long as it doesn't know that for the current token. */
let namePlan: (() => Promise<boolean>) | undefined;
let session = 0;
let sessionEnd = new AbortController();
let openPlan: PlanInUse | undefined;

const secondsLeft = (token: string) => {
  try {
    const { exp } = jwtDecode(token);
    return exp === undefined ? Number.POSITIVE_INFINITY : exp - Math.floor(Date.now() / 1000);
  } catch {
    // Only the back end can judge a token that isn't readable here.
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

const plainUserId = (userId: string) => userId.trim().toLowerCase();

/** The provider also accepts capitals, with which many people begin. */
export const isSameUserId = (one: string, other: string) => plainUserId(one) === plainUserId(other);

/** The user ID in the access token; "" while there is none. */
export const getTokenOwner = () => userIdIn(accessToken ?? '');

export const hasJustSignedIn = () => sessionAge() < JUST_NOW;

/** Stores the given tokens, reports once when the access token is about to expire, and returns that token. */
export function storeAccessTokenForAPI(tokens?: Partial<SignedIn>): string | undefined {
  if (tokens?.accessToken) {
    if (!accessToken) sessionAge = startStopwatch();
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

/** The token that a request to this back end carries. */
export const tokenFor = (backEnd: BackEnd) =>
  BACK_ENDS[backEnd].getsToken ? storeAccessTokenForAPI() : undefined;

/** `callback` renews the tokens. It may return a promise that resolves when it has. */
export function saveGenerateRefreshTokenAction(callback: (reason: RefreshReason) => unknown) {
  reportExpiry = callback;
}

/** Announces a renewal of the tokens, so that requests can wait for it. */
export function noteRenewal(end: Promise<unknown>, of = accessToken) {
  const noted = { of, end };
  renewal = noted;
  const forget = () => {
    if (renewal === noted) renewal = undefined;
  };
  end.then(forget, forget);
}

/** The next request first tells the back end which plan is open. */
export function awaitPlan(name: typeof namePlan) {
  namePlan = name;
}
export const isPlanAwaited = () => namePlan !== undefined;

/** Lets the next request ask for another renewal, after one that got no answer. */
export function forgetReport() {
  lastReported = undefined;
}

/**
 * What a request has to wait for: the renewal of an expired token, or, with a new token, until the back end
 * knows which plan it is for and can't answer about somebody else. A valid old token needs no wait.
 */
export function endOfRenewal(): Promise<unknown> | undefined {
  const token = storeAccessTokenForAPI();
  if (token && !renewal && namePlan) {
    const name = namePlan;
    const end = name().then(isNamed => {
      // Another plan may have been opened meanwhile.
      if (isNamed && namePlan === name) namePlan = undefined;
    });
    // "" matches no token, so that every request waits.
    noteRenewal(end, '');
    return end;
  }
  if (!token || !renewal) return undefined;
  return renewal.of !== token || secondsLeft(token) <= 0 ? renewal.end : undefined;
}

/** For a token that a back end has refused. Resolves to whether there is another one now. */
export async function replaceToken(refused: string) {
  if (refused === accessToken) {
    // The renewal has brought this very token, and is itself waiting for the refused request.
    if (renewal && renewal.of !== refused) return false;
    await (renewal?.end ?? reportExpiry?.('accessTokenExpiry'));
  }
  return accessToken !== undefined && accessToken !== refused;
}

export const getRefreshTokenForAPI = () => refreshToken;
export const getIdToken = () => idToken;

/** Tells sessions apart: what was asked in one must not be answered in the next. */
export const getSession = () => session;

/** Aborted soon after a member's session, or after somebody without one has left the pages for registration. */
export const getSessionEnd = (backEnd?: BackEnd) =>
  accessToken || backEnd === 'registration' ? sessionEnd.signal : undefined;

/** Until a request ends, the next person could read its token or password in the page's memory. */
function endRequestsSoon() {
  const ended = sessionEnd;
  if (Platform.OS === 'web') setTimeout(() => ended.abort(), GRACE);
  sessionEnd = new AbortController();
}

/** Ends what was typed without a session, unless somebody has signed in. */
export function endVisit() {
  if (!accessToken) endRequestsSoon();
}

/** A couple may share a contract, so the key also says whose plan it is. */
type PlanInUse = Pick<Contract, 'contractNumber' | 'principalPartyId'>;

export const planKey = ({ contractNumber, principalPartyId }: PlanInUse = {}) =>
  [contractNumber, principalPartyId].join(' ');

export function turnToPlan(plan?: PlanInUse) {
  openPlan = plan;
}

/** Each request names its plan, because another one may be open by the time it arrives. */
export const getOpenPlan = () => openPlan;

/** Stays the same as long as this member has this plan open. */
export const getWhose = () => `${session} ${planKey(openPlan)}`;

/** The returned function tells whether another member or another plan has taken over since. */
export function watchWhose() {
  const [member, plan] = [session, openPlan];
  return () => session !== member || (plan !== undefined && planKey(openPlan) !== planKey(plan));
}

/** Ends the session on this device: the next member starts without any token of this one. */
export function clearTokens() {
  endRequestsSoon();
  session += 1;
  accessToken = undefined;
  refreshToken = undefined;
  lastReported = undefined;
  renewal = undefined;
  namePlan = undefined;
  openPlan = undefined;
  idToken = null;
  lockRefreshToken();
}
