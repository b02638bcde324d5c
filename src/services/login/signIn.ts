import { eachPresent } from '../fields';
import { type LogReport, logFields, logPath } from '../logReport';
import type { DelegateConfiguration } from '../member/configuration';
import type { UpdateAnswer, UpdateCheck } from '../member/session';
import { type Credentials, type Operation, operationsOf, sent } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('login');

const credentials = ({ username, password }: Credentials) => ({ username, password });

export interface OlderLogin {
  logoutUrl?: string;
  touchIdDescription?: string[];
  androidTouchIdDescription?: string[];
  /** The name under which the older platform counts the member's visits. */
  trackingEventCode?: string;
}

interface OlderContext {
  app?: string;
  cipid?: string;
  currentContract?: string;
  currentPrincipal?: string;
  currentRole?: string;
  guid?: string;
  partyId?: string;
}

/**
 * The login service: signing in with a password, the terms of use, and whatever is requested before a session exists.
 */
export const loginOperations = {
  getUser: get<Credentials, Envelope<OlderLogin>>('login', undefined, { credentials }),
  requestUserInterstitial: get<Credentials, { responseCode: string }>('/interstitial/v1/user', undefined, {
    credentials,
  }),
  /** Posts the password the way a web form does. */
  requestMemberLogin: post<Credentials & { target: string }, unknown>(
    'authenticate',
    { USERNAME: sent('username'), PASSWORD: sent('password'), TARGET: sent('target') },
    { form: true, headers: { SOURCE_SYSTEM: 'mobile' }, answersText: 'page' },
  ),
  memberLoginApi: get<void, unknown>('member/login', undefined, { answersText: 'page' }),
  setInterstitialContext: post<OlderContext, unknown>(
    '/interstitial/v1/context',
    eachPresent('', 'app', 'cipid', 'currentContract', 'currentPrincipal', 'currentRole', 'guid', 'partyId'),
  ),
  getDelegateConfig: get<void, DelegateConfiguration>('/delegate/init?{tx}'),
  getForceUpdate: post<UpdateCheck, Envelope<UpdateAnswer>>('/mobile/forceUpdate?{tx}', 'request'),
  postLog: post<LogReport, unknown>(logPath, logFields),
  /** Ends the session at the address that the session itself gave. */
  getLogout: get<string, unknown>('{+logoutUrl}', undefined, { answersText: 'page', setsCookie: true }),
  getTOU: get<void, string>('/tou', undefined, { answersText: 'page' }),
  /** Accepts the terms, although it is a GET request. */
  putTou: get<void, unknown>('/termsOfUse', undefined, { answersText: 'page' }),
} satisfies Record<string, Operation>;
