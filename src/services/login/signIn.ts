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
  /** Under which the older platform counts the member's visits. */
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

/** The login service: sign-in with a password, its terms, and what is asked before a session exists. */
export const loginOperations = {
  getUser: get<Credentials, Envelope<OlderLogin>>('login', undefined, { credentials }),
  requestUserInterstitial: get<Credentials, { responseCode: string }>('/interstitial/v1/user', undefined, {
    credentials,
  }),
  /** Posts the password as a web page's form does. */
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
  /** Ends the session at the address that the session itself named. */
  getLogout: get<string, unknown>('{+logoutUrl}', undefined, { answersText: 'page' }),
  getTOU: get<void, string>('/tou', undefined, { answersText: 'page' }),
  /** Confirms the terms, though it is a "get". */
  putTou: get<void, unknown>('/termsOfUse', undefined, { answersText: 'page' }),
} satisfies Record<string, Operation>;
