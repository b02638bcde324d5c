import type { LanguageContent } from '@/texts/LanguageContent';
import { type LogReport, logFields, logPath } from '../logReport';
import { given, type Operation, operationsOf, present, sent } from '../operation';
import type { Envelope } from '../response';
import type { DelegateConfiguration, MemberConfiguration } from './configuration';

const { get, post, put } = operationsOf('member');

/** A contract of the signed-in member, as the interstitial lists it. */
export interface Contract {
  app: 'digital' | 'pellar' | 'legacy' | string;
  segment?: string;
  grpBusClsCd?: string;
  /** Some back ends use this name for the group's class. */
  grpBusClsCode?: string;
  planInclude?: string;
  planName?: string;
  effectiveDate?: string;
  planEffectiveDate?: string;
  planExpirationDate?: string;
  expirationDate?: string;
  partyId: string;
  planId?: string;
  principalPartyId?: string;
  principalRole?: string;
  cipid?: string;
  hccId?: string;
  contractNumber?: string;
  currentContract?: string;
  /** "0" while the back end is still determining who may see this contract. */
  relationshipSyncFlag?: string;
}

/** A person for whom the signed-in member may act, with the fields of that person's contract. */
export interface Delegation extends Partial<Contract> {
  partyId: string;
  firstName?: string;
  lastName?: string;
  emailAddress?: string;
  pendingInvitation?: boolean;
}

export interface PrimaryUser {
  cipid: string;
  loggedInPartyId: string;
  role?: string[];
  /**
   * A secret that is unique to this member and the same at every sign-in. It decrypts what a browser stores for them.
   */
  deviceKey?: string;
}

export interface Interstitial {
  response: { responseCode: string };
  user?: PrimaryUser;
  logoutUrl?: string;
  partyInfo?: { partyId: string; firstName: string; lastName: string };
  mobileContracts: Contract[];
  webContracts: Contract[];
  delegations: Delegation[];
  /** Web pages for plans that the app doesn't support. */
  rxLinkOut?: string;
  dentalRxLinkOut?: string;
}

export interface InterstitialContextRequest {
  partyId?: string;
  cipid?: string;
  app?: string;
  principalPartyId?: string;
  contractNumber?: string;
  currentContract?: string;
  planId?: string;
  planEffectiveDate?: string;
  principalRole?: string;
}

export interface InterstitialContext {
  response: unknown;
  context: {
    loggedInUserDetails: Record<string, unknown>;
    selectedPlan: { segment?: string; groupNumber?: string; planName?: string };
  };
}

const contextFields = (contractNumber: 'contractNumber' | 'currentContract') => ({
  loggedInUserPartyId: given<InterstitialContextRequest>('partyId', ''),
  loggedInUsercipid: given<InterstitialContextRequest>('cipid', ''),
  selectedPlanApp: given<InterstitialContextRequest>('app', ''),
  selectedPlanPrincipalPartyId: given<InterstitialContextRequest>('principalPartyId', ''),
  selectedPlanContractNumber: given<InterstitialContextRequest>(contractNumber, ''),
  selectedPlanPlanId: given<InterstitialContextRequest>('planId', ''),
  selectedPlanEffectiveDate: given<InterstitialContextRequest>('planEffectiveDate', ''),
  loggedInUserRole: given<InterstitialContextRequest>('principalRole', ''),
});

export interface UpdateCheck {
  app: 'calveraVaska' | 'pellar';
  platform: string;
  appVersion: string;
}

export interface UpdateAnswer {
  forceUpdate: boolean;
  /** A newer version is available, but this one still works. */
  softUpdate?: boolean;
  downtime: boolean;
  appStoreURL: string;
}

interface Tokens {
  access_token: string;
  refresh_token: string;
  id_token?: string;
}

export type Language = 'en' | 'es';

export interface DeepLink {
  destination: string;
  params?: Record<string, unknown>;
}

export interface EventRecord {
  capability?: string;
  subCapability?: string;
  subSubCapability?: string;
  language?: string;
}

export interface ConversationsRequest {
  convMode: string;
  deleteIndicator: string;
  messagesRange?: readonly [first: number, last: number];
  /** Left out unless the member searches. */
  searchText?: string;
  isConversationsAccumulated: boolean;
  isPreviewPaneDataRequired: boolean;
  isCallFromDashboard: boolean;
}

/** Sign-in, start and end of a session, texts, events. */
export const sessionOperations = {
  requestRefreshToken: post<{ refreshToken: string; clientId: string }, Tokens>(
    '/auth/oauth2/access_token',
    { refresh_token: sent('refreshToken'), grant_type: 'refresh_token', client_id: sent('clientId') },
    // Without this header, the provider would explain a refusal in a web page.
    { form: true, withoutToken: true, timeLimit: 15_000, headers: { Accept: 'application/json' } },
  ),
  revokeToken: post<{ refreshToken: string; clientId: string }, unknown>(
    '/auth/oauth2/revoke',
    { token: sent('refreshToken'), token_type_hint: 'refresh_token', client_id: sent('clientId') },
    { form: true, withoutToken: true },
  ),
  requestUserInterstitial: post<void, Interstitial>(
    '/interstitial/v1/usercontract',
    {
      sourceSystem: 'mobile',
      audiance: 'CV',
      exclude: false,
      reason: null,
      device: (_request, { device }) => device,
    },
    { goesAhead: true },
  ),
  setInterstitialContext: post<InterstitialContextRequest, InterstitialContext>(
    '/interstitial/v1/usercontext',
    {
      ...contextFields('contractNumber'),
      device: (_request, { device }) => device,
    },
    { goesAhead: true, tellsPlan: true },
  ),
  setOlderInterstitialContext: post<InterstitialContextRequest, unknown>(
    '/interstitial/v1/usercontext',
    contextFields('currentContract'),
    { goesAhead: true, tellsPlan: true },
  ),
  getDeepLinkContent: get<Language, Record<string, DeepLink>>('{language}/deeplinks.json'),
  getContentManagement: get<Language, LanguageContent>('{language}/content.json'),
  updateLanguage: put<{ language: Language }, unknown>('/accountmanagement/language?{tx}', 'request'),
  postForceUpdate: post<UpdateCheck, Envelope<UpdateAnswer>>('/mobile/forceUpdate?{tx}', {
    app: sent('app'),
    platform: sent('platform'),
    appVersion: sent('appVersion'),
  }),
  getEventSession: post<Record<string, never>, unknown>('/mobile/eventSession?{tx}', 'request'),
  postLogEvent: post<EventRecord, unknown>(
    '/loggingandmonitoring/medcTracking?{tx}',
    {
      capability: present('capability', null),
      subCapability: present('subCapability', null),
      subSubCapability: present('subSubCapability', null),
    },
    { canWait: true },
  ),
  postLog: post<LogReport, unknown>(logPath, logFields),
  getConfig: get<void, MemberConfiguration>('/dashboard/config?{tx}'),
  getDelegateConfig: get<void, DelegateConfiguration>('/delegate/init?{tx}'),
  clearCache: post<string | undefined, unknown>('/mobile/clearCache?{tx}', undefined, {
    goesAhead: true,
  }),
  mobApi: get<void, unknown>('/mobile/session?{tx}', undefined, { setsCookie: true }),
  ssmCookiePolling: get<void, unknown>('/mobile/session/poll?{tx}', undefined, { setsCookie: true }),
  getVisibilityFlags: post<Record<string, unknown>, Envelope<{ externalPtyId?: string }>>(
    '/accountmanagement/visibilityFlags?{tx}',
    'request',
  ),
  getMemberJwt: post<Record<string, unknown>, Envelope<{ jwt: string }>>('/mobile/memberJwt?{tx}', 'request'),
} satisfies Record<string, Operation>;
