import { jwtDecode } from 'jwt-decode';
import type { SignedIn } from '@/native/signIn/identityProvider';
import { lockRefreshToken } from '@/native/signIn/lockedToken';
import type { Contract } from '@/services/member/session';
import type { BackEnd } from '@/services/operation';
import { BACK_ENDS } from '@/services/urlConfig';

/** Seconds before its end at which a token counts as about to expire. */
const EXPIRY_MARGIN = 120;

export type RefreshReason = 'accessTokenExpiry' | 'biometricsLogin';

/** In milliseconds. For so long nobody else holds the device by which a member has signed in. */
const JUST_NOW = 5 * 60_000;

let accessToken: string | undefined;
/** When this session began. */
let signedInAt = 0;
let refreshToken: string | undefined;
let idToken: string | null = null;
let lastReported: string | undefined;
let reportExpiry: ((reason: RefreshReason) => unknown) | undefined;
/** What renews the tokens right now, and the access token that it takes the place of. */
let renewal: { of?: string; end: Promise<unknown> } | undefined;
/** Tells the back end which plan is open, while it doesn't know that of the token that is used now. */
let namePlan: (() => Promise<boolean>) | undefined;
let session = 0;
let openPlan: PlanInUse | undefined;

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

/** Whose tokens these are, as soon as there are any. */
export const getTokenOwner = () => userIdIn(accessToken ?? '');

export const hasJustSignedIn = () => Date.now() - signedInAt < JUST_NOW;

/** Keeps the tokens it is given, reports once when the access token is about to expire, and returns that token. */
export function storeAccessTokenForAPI(tokens?: Partial<SignedIn>): string | undefined {
  if (tokens?.accessToken) {
    if (!accessToken) signedInAt = Date.now();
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

/** What a request to this back end carries. */
export const tokenFor = (backEnd: BackEnd) =>
  BACK_ENDS[backEnd].getsToken ? storeAccessTokenForAPI() : undefined;

/** `callback` renews the tokens, and may tell when it has. */
export function saveGenerateRefreshTokenAction(callback: (reason: RefreshReason) => unknown) {
  reportExpiry = callback;
}

/** Whoever renews the tokens says so, that others can wait. */
export function noteRenewal(end: Promise<unknown>, of = accessToken) {
  const noted = { of, end };
  renewal = noted;
  const forget = () => {
    if (renewal === noted) renewal = undefined;
  };
  end.then(forget, forget);
}

/** Before anything else is asked, the next request has the back end told which plan is open. */
export function awaitPlan(name: typeof namePlan) {
  namePlan = name;
}
export const isPlanAwaited = () => namePlan !== undefined;

/** A renewal that got lost on the way: the next request may ask for another. */
export function forgetReport() {
  lastReported = undefined;
}

/**
 * The end of the renewal while the token has run out, or while the back end doesn't know yet which plan the new one is
 * for: it could answer about somebody else. An old one that still holds is good enough.
 */
export function endOfRenewal(): Promise<unknown> | undefined {
  const token = storeAccessTokenForAPI();
  if (token && !renewal && namePlan) {
    const name = namePlan;
    const end = name().then(isNamed => {
      // Another plan may have been opened meanwhile.
      if (isNamed && namePlan === name) namePlan = undefined;
    });
    // The token is a new one already: nobody may go ahead with it.
    noteRenewal(end, '');
    return end;
  }
  if (!token || !renewal) return undefined;
  return renewal.of !== token || secondsLeft(token) <= 0 ? renewal.end : undefined;
}

/** For a token that a back end has refused. Tells whether there is another one now. */
export async function replaceToken(refused: string) {
  if (refused === accessToken) {
    // A renewal that has brought this very token waits for the request that was refused.
    if (renewal && renewal.of !== refused) return false;
    await (renewal?.end ?? reportExpiry?.('accessTokenExpiry'));
  }
  return accessToken !== undefined && accessToken !== refused;
}

export const getRefreshTokenForAPI = () => refreshToken;
export const getIdToken = () => idToken;

/** Tells sessions apart: what was asked in one must not be answered in the next. */
export const getSession = () => session;

/** A couple may have one contract: whose plan it is tells them apart. */
type PlanInUse = Pick<Contract, 'contractNumber' | 'principalPartyId'>;

export const planKey = ({ contractNumber, principalPartyId }: PlanInUse = {}) =>
  [contractNumber, principalPartyId].join(' ');

export function turnToPlan(plan?: PlanInUse) {
  openPlan = plan;
}

/** Each request names the plan that it is about: another may be open by the time it arrives. */
export const getOpenPlan = () => openPlan;

/** The same for as long as this member has this plan open. */
export const getWhose = () => `${session} ${planKey(openPlan)}`;

/** Tells later whether another member, or another plan, has taken the place of the one that was asked about. */
export function watchWhose() {
  const [member, plan] = [session, openPlan];
  return () => session !== member || (plan !== undefined && planKey(openPlan) !== planKey(plan));
}

/** Ends the session on this device: the next member starts without any token of this one. */
export function clearTokens() {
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
