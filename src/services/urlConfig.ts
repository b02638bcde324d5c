import { serverAddress } from '@/native/device/serverAddress';
import type { ProviderClient } from '@/native/signIn/identityProvider';
import type { BackEnd } from './operation';

const page = (name: string) => `${serverAddress}/pages/${name}`;

const config: ProviderClient = {
  clientId: 'member-app',
  scopes: ['openid', 'profile', 'offline_access'],
  endpoints: {
    authorizationEndpoint: `${serverAddress}/auth/oauth2/authorize`,
    tokenEndpoint: `${serverAddress}/auth/oauth2/access_token`,
    endSessionEndpoint: `${serverAddress}/auth/oauth2/end_session`,
  },
};

/** Addresses of the back ends and of the plan's pages on the web. */
export const urlConfig = {
  baseUrl: serverAddress,
  olderUrl: `${serverAddress}/older`,
  doctorMatchUrl: `${serverAddress}/doctor-match`,
  smartSearchBaseUrl: `${serverAddress}/search`,
  chatbotApiUrl: `${serverAddress}/chat`,
  loginUrl: `${serverAddress}/login`,
  loginTargetUrl: page('my-plan'),
  registrationUrl: `${serverAddress}/registration`,
  /** Card and account numbers are sent here, and nowhere else. */
  cardProcessorUrl: process.env.EXPO_PUBLIC_CARD_PROCESSOR ?? `${serverAddress}/card-processor`,
  config,
  logoutURL: `${serverAddress}/logout`,
  publicSiteURL: page('home'),
  termsOfUseURL: { en: page('terms-of-use'), es: page('es/reglas-de-uso') },
  webAccessibilityURL: { en: page('accessibility'), es: page('es/acceso-para-todos') },
  ndnoticeURL: { en: page('non-discrimination'), es: page('es/trato-igual-para-todos') },
  internetStatementURL: { en: page('privacy'), es: page('es/privacidad') },
  browseDoctorsURL: { en: page('find-a-doctor'), es: page('es/buscar-doctores') },
  providerDirectoryURL: page('provider-directory'),
  supportURL: { en: page('support'), es: page('es/ayuda') },
  calveraVaskaURL: page('home'),
  anotherLanguageURL: page('another-language'),
  legacyTaxStatement: { en: page('tax-statements'), es: page('es/documentos-de-impuestos') },
  guestPay: { en: page('guest-pay'), es: page('es/pagar-sin-cuenta') },
  /** Goes in front of the assistant's links to the plan's pages. */
  ChatbotWeb: `${serverAddress}/pages`,
  resetPasswordUrl: { en: page('password'), es: page('es/su-clave') },
  manageMailingAddress: `${serverAddress}/pages/mailing-address/`,
  goPaperlessURL: { en: page('go-paperless'), es: page('es/cartas-sin-papel') },
  /** What members should know before they let somebody else's app read their data. */
  outsideAppsURL: { en: page('outside-apps'), es: page('es/aplicaciones-y-sus-datos') },
  /** The member's own videos, and the picture shown before they play. */
  sundaySkyUrl: `${serverAddress}/videos`,
  sundaySkyPosterUrl: `${serverAddress}/videos/poster.png`,
  /** The style of all maps. It names the addresses of their data. */
  mapStyleUrl: `${serverAddress}/map/style.json`,
  /** "stage" for trial versions of the app. */
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT ?? '',
};

interface BackEndPlace {
  address: string;
  /** Whether it gets the access token, and could act as the member: only the plan's own servers. */
  getsToken: boolean;
}

export const BACK_ENDS: Readonly<Record<BackEnd, BackEndPlace>> = {
  member: { address: urlConfig.baseUrl, getsToken: true },
  older: { address: urlConfig.olderUrl, getsToken: true },
  doctorMatch: { address: urlConfig.doctorMatchUrl, getsToken: true },
  search: { address: urlConfig.smartSearchBaseUrl, getsToken: true },
  chat: { address: urlConfig.chatbotApiUrl, getsToken: true },
  login: { address: urlConfig.loginUrl, getsToken: false },
  registration: { address: urlConfig.registrationUrl, getsToken: true },
  cardProcessor: { address: urlConfig.cardProcessorUrl, getsToken: false },
};
