import { jwtDecode } from 'jwt-decode';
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

/** What the app holds of one session. Its end replaces it as a whole, so nothing of it reaches the next one. */
interface Session {
  id: number;
  /** In milliseconds: when the member signed in. */
  since?: number;
  accessToken?: string;
  refreshToken?: string;
  idToken?: string;
  /** The access token whose expiry was reported last. */
  lastReported?: string;
  /** The renewal in progress, and the access token that it replaces. */
  renewal?: { of?: string; end: Promise<unknown> };
  /** Tells the back end which plan is open. Set as long as it doesn't know that for the current token. */
  namePlan?: () => Promise<boolean>;
  plan?: PlanInUse;
}

let session: Session = { id: 0 };
let reportExpiry: ((reason: RefreshReason) => unknown) | undefined;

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
export function userIdIn(token: string | null | undefined) {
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
export const getTokenOwner = () => userIdIn(session.accessToken);

export const hasJustSignedIn = () => Math.abs(Date.now() - (session.since ?? 0)) < JUST_NOW;

/** Stores the given tokens, reports once when the access token is about to expire, and returns that token. */
export function storeAccessTokenForAPI(tokens?: Partial<SignedIn>): string | undefined {
  if (tokens?.accessToken) {
    session.since ??= Date.now();
    session.accessToken = tokens.accessToken;
    session.refreshToken = tokens.refreshToken;
    session.idToken = tokens.idToken ?? session.idToken;
  }
  const { accessToken, lastReported } = session;
  if (accessToken && accessToken !== lastReported && secondsLeft(accessToken) <= EXPIRY_MARGIN) {
    session.lastReported = accessToken;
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
export function noteRenewal(end: Promise<unknown>, of = session.accessToken) {
  const own = session;
  const renewal = { of, end };
  own.renewal = renewal;
  const forget = () => {
    if (own.renewal === renewal) own.renewal = undefined;
  };
  end.then(forget, forget);
}

/** The next request first tells the back end which plan is open. */
export function awaitPlan(name: Session['namePlan']) {
  session.namePlan = name;
}
export const isPlanAwaited = () => session.namePlan !== undefined;

/** Lets the next request ask for another renewal, after one that got no answer. */
export function forgetReport() {
  session.lastReported = undefined;
}

/**
 * What a request has to wait for: the renewal of an expired token, or, with a new token, until the back end
 * knows which plan it is for and can't answer about somebody else. A valid old token needs no wait.
 */
export function endOfRenewal(): Promise<unknown> | undefined {
  const token = storeAccessTokenForAPI();
  const own = session;
  const { renewal, namePlan } = own;
  if (token && !renewal && namePlan) {
    const end = namePlan().then(isNamed => {
      // Another plan may have been opened meanwhile.
      if (isNamed && own.namePlan === namePlan) own.namePlan = undefined;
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
  const { accessToken, renewal } = session;
  if (refused === accessToken) {
    // The renewal has brought this very token, and is itself waiting for the refused request.
    if (renewal && renewal.of !== refused) return false;
    await (renewal?.end ?? reportExpiry?.('accessTokenExpiry'));
  }
  return session.accessToken !== undefined && session.accessToken !== refused;
}

export const getRefreshTokenForAPI = () => session.refreshToken;
export const getIdToken = () => session.idToken;

/** Tells sessions apart: what was asked in one must not be answered in the next. */
export const getSession = () => session.id;

/** A couple may share a contract, so the key also says whose plan it is. */
type PlanInUse = Pick<Contract, 'contractNumber' | 'principalPartyId'>;

export const planKey = ({ contractNumber, principalPartyId }: PlanInUse = {}) =>
  [contractNumber, principalPartyId].join(' ');

export function turnToPlan(plan?: PlanInUse) {
  session.plan = plan;
}

/** Each request names its plan, because another one may be open by the time it arrives. */
export const getOpenPlan = () => session.plan;

/** Stays the same as long as this member has this plan open. */
export const getWhose = () => `${session.id} ${planKey(session.plan)}`;

/** The returned function tells whether another member or another plan has taken over since. */
export function watchWhose() {
  const { id, plan } = session;
  return () => session.id !== id || (plan !== undefined && planKey(session.plan) !== planKey(plan));
}

/** Ends the session on this device: the next member starts without any token of this one. */
export function clearTokens() {
  session = { id: session.id + 1 };
  lockRefreshToken();
}
