import { forgetFiles } from '@/native/files/files';
import { takeKey } from '@/native/storage/memberSeal';
import { loginOperations } from '@/services/login/signIn';
import {
  type DeepLink,
  type Interstitial,
  type InterstitialContext,
  type InterstitialContextRequest,
  sessionOperations,
} from '@/services/member/session';
import { olderSessionOperations } from '@/services/older/session';
import { byRoute } from '@/services/platform';
import type { ServiceResponse } from '@/services/response';
import { creatorOf, resetMember } from '@/slices/actions';
import { getReasonMessage, STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { claimAnswers } from '@/slices/deviceMemory';
import { makeSlice } from '@/slices/makeSlice';
import { callsOfMember } from './callsOfMember';
import { INTERSTITIAL_REASONS } from './interstitialReasons';
import { keepOlderSignIn, OLDER_SIGN_IN, olderSignIn } from './olderSignIn';
import { type OpenedPlan, placeOf } from './openedPlan';
import { savedFor } from './savedFor';
import { getTokenOwner, type RefreshReason } from './tokens';

const REQUEST_FAILED = '1234';

export interface InterstitialRecord extends Interstitial {
  userInterstitialStatus?: string;
  userInterstitialStatusMessage?: string;
}

const withReason = (record: Interstitial): InterstitialRecord => ({
  ...record,
  userInterstitialStatus: record.response?.responseCode,
  userInterstitialStatusMessage: getReasonMessage(INTERSTITIAL_REASONS, record.response?.responseCode),
});

/** State that a sign-in sets. */
const SESSION = {
  username: null as string | null,
  maskedUserName: null as string | null,
  accessToken: null as string | null,
  refreshToken: null as string | null,
  /** "login" after a usable interstitial answer. */
  responseURL: null as string | null,
  logoutUrl: null as string | null,
  userInterstitialStatus: null as string | null,
  userInterstitialStatusMessage: null as string | null,
  refreshTknFailure: null as RefreshReason | null,
  /** Nobody has touched the app for too long, or the session has ended in another tab. */
  isIdle: false,
  /** Where the link that opened the app leads. It stays here after it was followed. */
  deepLinkPage: null as DeepLink | null,
  isDeepLinkPending: false,
  ...OLDER_SIGN_IN,
};

/** State that the choice of a contract sets. */
const CHOICE = {
  /** Index among the contracts that the app serves, or among the delegations; -1 for none. */
  selectedContract: -1,
  selectedDelegation: -1,
  isDigitalPlatform: false,
  /** The first signed-in route; "" until the start of the session has decided it. */
  loginNavigationRoute: '',
  /** The plan that was open last: a member who can't open the one they choose next may return to it. */
  lastOpened: null as OpenedPlan | null,
};

/** What the back end has been told about the choice. */
const CONTEXT = {
  setInterstitialContextFetching: false,
  setInterstitialContextSuccess: null as InterstitialContext | null,
  /** Posted again after each token refresh, so that the back end's context follows the new token. */
  saveInterstitialContextRequest: null as InterstitialContextRequest | null,
};

/** Requests that are still running when the session ends will get no answer. */
const NOTHING_RUNS = { interstitialFetching: false, userContractFetching: false, loginFetching: false };

/** A change of contract keeps the choice that led to it; another member has to choose anew. */
const LEFT_BY = {
  signOut: {
    ...SESSION,
    ...CHOICE,
    ...CONTEXT,
    ...NOTHING_RUNS,
    userInterstitialSuccess: null,
    loginObject: null,
  },
  accountSwitch: { ...CHOICE, ...CONTEXT },
  contractChange: CONTEXT,
};

const saveInterstitialContextRequest = creatorOf<InterstitialContextRequest | null>(
  'SAVE_INTERSTITIAL_CONTEXT_REQUEST',
);
const storeInterstitial = creatorOf<InterstitialRecord>('REQUEST_USER_INTERSTITIAL_SUCCESS');

async function claimFor(member: string) {
  // If the app was closed without a sign-out, the last member's files are still there.
  if (await claimAnswers(member)) await forgetFiles();
}

/** Unlocks what the device stores for this member. Another member's data is cleared before theirs arrives. */
function claimDevice({ user }: InterstitialRecord, _request: unknown, root: object) {
  const partyId = user?.loggedInPartyId ?? null;
  if (partyId) {
    takeKey(partyId, user?.deviceKey);
    claimFor(partyId).catch(() => {});
  }
  const owner = savedFor.read(root).partyId;
  return owner === partyId ? [] : [resetMember('accountSwitch'), savedFor.actions.changeSavedFor(partyId)];
}

/** How to read the answers to whether this version of the app still works. */
const updateCheck = {
  gives: 'innerData',
  fails: ({ status = 0 }: ServiceResponse) =>
    [400, 401, 404, 500, 503].includes(status) ? REQUEST_FAILED : 'Oops! An error occurred.',
  reports: 'An error has occurred',
} as const;

export const login = makeSlice(
  'login',
  {
    // This slice is the session itself, so it decides what is left of it after a change of member.
    holds: 'device',
    state: { ...SESSION, ...CHOICE, ...CONTEXT, logoutsuccess: null as string | null },
    shared: ['saveInterstitialContextRequest'],
    calls: {
      ...callsOfMember('memberLogin', {
        sendInterstitialRequest: {
          request: 'requestUserInterstitial',
          success: 'requestUserInterstitialSuccess',
          failure: 'requestUserInterstitialFailure',
          keys: ['interstitialFetching', 'userInterstitialSuccess', null],
          service: sessionOperations.requestUserInterstitial,
          stays: { whose: getTokenOwner },
          passes: ({ ok, data }) => ok && Boolean(data?.user),
          gives: ({ data }): InterstitialRecord => withReason(data),
          before: claimDevice,
          fails: () => ({
            userInterstitialStatus: REQUEST_FAILED,
            userInterstitialStatusMessage: STANDARD_FAILURE_TEXT,
          }),
        },
        setInterstitialContext: {
          request: 'setInterstitialContext',
          success: 'setInterstitialContextSuccess',
          failure: 'setInterstitialContextFailure',
          keys: ['setInterstitialContextFetching', 'setInterstitialContextSuccess', null],
          service: byRoute({
            digital: sessionOperations.setInterstitialContext,
            legacy: olderSessionOperations.postcontext,
          }),
          // Each token refresh repeats this call: the last answer stays meanwhile, and if the call fails.
          sideBySide: true,
          passes: ({ ok, data }) => ok && Boolean(data?.response),
          after: (_answer, request: InterstitialContextRequest) => [saveInterstitialContextRequest(request)],
          fails: () => ({ userInterstitialStatus: REQUEST_FAILED }),
        },
        shareInterstitialContext: {
          request: 'shareInterstitialContext',
          success: 'shareInterstitialContextSuccess',
          failure: 'shareInterstitialContextFailure',
          keys: [null, null, null],
          service: sessionOperations.setOlderInterstitialContext,
        },
        sendUserContractRequest: {
          request: 'sendUserContractRequest',
          success: 'sendUserContractSuccess',
          failure: 'sendUserContractFailure',
          keys: ['userContractFetching', null, null],
          service: sessionOperations.requestUserInterstitial,
          passes: ({ ok, data }) => ok && Boolean(data?.user),
          before: (answer: Interstitial) => [storeInterstitial(withReason(answer))],
          fails: () => ({ userInterstitialStatus: REQUEST_FAILED }),
        },
      }),
      getRefreshToken: {
        request: 'checkRefreshToken',
        success: 'checkRefreshTokenSuccess',
        failure: 'checkRefreshTokenFailure',
        keys: [null, null, 'refreshTknFailure'],
        types: {} as { payload: RefreshReason; result: undefined; failure: RefreshReason },
      },
      logout: {
        request: 'logoutRequest',
        success: 'logout',
        failure: 'loginFailure',
        keys: [null, null, 'loginError'],
        types: {} as { payload: string | undefined; result: undefined; failure: string },
      },
      postForceUpdate: {
        ...updateCheck,
        request: 'postUpdateRequest',
        success: 'postUpdateSuccess',
        failure: 'postUpdateFailure',
        keys: [null, 'postUpdate', null],
        service: sessionOperations.postForceUpdate,
      },
      getForceUpdate: {
        ...updateCheck,
        request: 'forceUpdateRequest',
        success: 'forceUpdateSuccess',
        failure: 'forceUpdateFailure',
        keys: ['forceUpdateFetching', 'forceUpdateSuccess', null],
        service: loginOperations.getForceUpdate,
      },
      ...olderSignIn,
      getTou: {
        request: 'getTou',
        success: 'updateTou',
        failure: 'loginFailure',
        keys: [null, 'getTou', 'loginError'],
        service: loginOperations.getTOU,
        passes: '200',
        fails: ({ status }) => String(status),
        types: {} as { result: string; failure: string },
      },
      sendConfirm: {
        request: 'sendConfirm',
        success: 'sendConfirmSuccess',
        failure: 'loginFailure',
        keys: [null, null, 'loginError'],
        service: loginOperations.putTou,
        passes: '200',
        fails: () => 'I am being errored',
        types: {} as { failure: string },
      },
    },
  },
  {
    loginSuccess: keepOlderSignIn,
    changeUserName: 'username',
    changeMaskedUserName: ({ masked, clear }: { masked: string; clear: string }) => ({
      maskedUserName: masked,
      username: clear,
    }),
    storeAccessToken: 'accessToken',
    storeRefreshToken: 'refreshToken',
    saveInterstitialContextRequest: 'saveInterstitialContextRequest',
    changeSelectedContract: (index: number) => ({ selectedContract: index, selectedDelegation: -1 }),
    changeSelectedDelegation: (index: number) => ({ selectedDelegation: index, selectedContract: -1 }),
    planOpened: 'lastOpened',
    changeDigitalPlatform: 'isDigitalPlatform',
    loginNavigationRoute: 'loginNavigationRoute',
    loginDeepLinkPage: (link: DeepLink | null) => ({ deepLinkPage: link, isDeepLinkPending: link !== null }),
    deepLinkFollowed: () => ({ isDeepLinkPending: false }),
    sessionIdle: () => ({ isIdle: true }),
    logoutSuccessMessage: 'logoutsuccess',
    requestUserInterstitialSuccess: (record: InterstitialRecord, { lastOpened }) => ({
      ...(lastOpened && placeOf(lastOpened, record)),
      responseURL: 'login',
      logoutUrl: record.logoutUrl ?? null,
      userInterstitialStatus: record.userInterstitialStatus ?? null,
      userInterstitialStatusMessage: record.userInterstitialStatusMessage ?? null,
    }),
    requestUserInterstitialFailure: (failure: {
      userInterstitialStatus: string;
      userInterstitialStatusMessage: string;
    }) => ({ ...failure, responseURL: null }),
    resetMember: (occasion: keyof typeof LEFT_BY) => LEFT_BY[occasion],
  },
);
