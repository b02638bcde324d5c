import { deviceLanguage } from '@/native/device/deviceLanguage';
import { getSideMenu } from '@/services/byRoute/sideMenu';
import { loginOperations } from '@/services/login/signIn';
import { type EventRecord, type Language, sessionOperations } from '@/services/member/session';
import { type ServiceResponse, saysSomething } from '@/services/response';
import type { resetMember } from '@/slices/actions';
import { standardFailure } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';
import { callsOfMember } from './callsOfMember';
import { serviceErrorText } from './serviceErrorText';
import { storeAccessTokenForAPI } from './tokens';

/** How far the start of the session has come. */
const START = {
  initializing: false,
  initialized: false,
  initializingDigital: false,
  initializedDigital: false,
  initializingLegacy: false,
  initializedLegacy: false,
  /** The member has passed the first steps, such as the terms, and is on the first page of their plan. */
  entered: false,
};

/** Settings that belong to a member. */
const MEMBER = {
  forceLogout: false,
  languagePreferenceFetching: false,
  flagSuccess: null,
  jwtFetching: false,
  jwtSuccess: null,
  sideMenuFetching: false,
  sideMenu: null,
  sideMenuError: null,
};

/** With any other answer, such as a proxy's web page, no link would lead anywhere. */
const isLinkTable = ({ ok, data }: ServiceResponse) =>
  ok && Object.values(Object(data)).some(link => Boolean(Object(link).destination));

const VIEW = { showBottomTabBar: true, showNavOverlay: false, currentTab: null as string | null };

const languageOf = (request?: { language?: string }): Language => (request?.language === 'es' ? 'es' : 'en');

interface Languages {
  chosenLanguage: Language | null;
  languageLeft: Language | null;
}

/** After a session has ended by itself its member most likely returns, so sign-in keeps their language. */
const languageOfSignIn = (languages: Languages): Language =>
  languages.chosenLanguage ?? languages.languageLeft ?? deviceLanguage();

export const settings = makeSlice(
  'settings',
  {
    holds: 'device',
    shared: [
      'changeTouchEnabled',
      'changeCredentialStored',
      'changeSaveUserIdEnabled',
      'changeSaveUserIdStored',
      'changeTouchAvailable',
      'changeOrientation',
    ],
    state: {
      ...START,
      ...VIEW,
      isPortrait: true,
      languagePreference: 'en' as Language,
      /** The language chosen on this device. It outlasts the session. */
      chosenLanguage: null as Language | null,
      /** Whether the device has said if a language was chosen on it. */
      isChoiceKnown: false,
      /** Whether it was chosen by whoever is signed in or signs in next, as far as the app can tell. */
      isChoiceTheirs: false,
      /** The last member's language, if their session ended by itself. */
      languageLeft: null as Language | null,
      /** True until everything that speaks for the app, such as its assistant, has changed language too. */
      languageChanged: false,
      /** The member's session rights changed: the root container asks for a new sign-in. */
      forceLogout: false,
      touchEnabled: false,
      touchAvailable: false,
      credentialStored: false,
      saveUserIdEnabled: false,
      saveUserIdStored: false,
      faceIdStatus: false,
    },
    calls: {
      getContentManagement: {
        request: 'contentManagementRequest',
        success: 'contentManagementSuccess',
        failure: 'contentManagementFailure',
        keys: ['contentFetching', 'contentSuccess', 'contentError'],
        service: sessionOperations.getContentManagement,
        stays: { whose: null },
        sharesAnswer: true,
        sends: languageOf,
        gives: ({ data }, request?: { language?: string }) => ({
          language: languageOf(request),
          texts: data,
        }),
        passes: ({ ok, data }) => ok && typeof data === 'object' && saysSomething(data),
        fails: (response, state) => standardFailure(response, serviceErrorText(state)),
      },
      getDeepLinkContent: {
        request: 'deepLinkContentRequest',
        success: 'deepLinkContentSuccess',
        failure: 'deepLinkContentFailure',
        keys: [null, 'dlContentSuccess', null],
        service: sessionOperations.getDeepLinkContent,
        sends: languageOf,
        passes: isLinkTable,
        fails: response => standardFailure(response, ''),
      },
      getEventSession: {
        request: 'eventSessionRequest',
        success: 'eventSessionSuccess',
        failure: 'eventSessionFailure',
        keys: [null, null, null],
        service: sessionOperations.getEventSession,
      },
      postLogEvent: {
        request: 'logEventRequest',
        success: 'logEventSuccess',
        failure: 'logEventFailure',
        keys: [null, null, null],
        service: sessionOperations.postLogEvent,
        sends: (event: EventRecord) => event,
        sideBySide: true,
      },
      postLog: {
        request: 'logRequest',
        success: 'splunkLogSuccess',
        failure: 'splunkLogFailure',
        keys: [null, null, null],
        // Before sign-in, another service accepts it.
        service: () => (storeAccessTokenForAPI() ? sessionOperations : loginOperations).postLog,
        sideBySide: true,
        passes: 'ok+body',
        fails: () => '',
      },
      ...callsOfMember('memberSettings', {
        updateLanguagePreference: {
          request: 'languagePreferenceRequest',
          success: 'languagePreferenceSuccess',
          failure: 'languagePreferenceFailure',
          keys: ['languagePreferenceFetching', null, 'languagePreferenceError'],
          service: sessionOperations.updateLanguage,
          writes: 'sets',
          // Until the plan knows the new language, members would agree to terms in the old one.
          retries: { times: 1, when: ({ ok }) => !ok },
          gives: (_response, { language }: { language: Language }) => language,
          fails: (response, state) => standardFailure(response, serviceErrorText(state)),
        },
        getSideMenu: {
          request: 'sideMenuRequest',
          success: 'sideMenuSuccess',
          failure: 'sideMenuFailure',
          keys: ['sideMenuFetching', 'sideMenu', 'sideMenuError'],
          service: getSideMenu,
          passes: 'ok+body',
          fails: (_response, state) => serviceErrorText(state),
        },
        getVisibilityFlags: {
          request: 'visibilityFlagRequest',
          success: 'visibilityFlagSuccess',
          failure: 'visibilityFlagFailure',
          keys: [null, 'flagSuccess', null],
          service: sessionOperations.getVisibilityFlags,
          gives: 'response',
          fails: response => standardFailure(response, ''),
        },
        getMemberJWTToken: {
          request: 'zerozuzJwtRequest',
          success: 'zerozuzJwtSuccess',
          failure: 'zerozuzJwtFailure',
          keys: ['jwtFetching', 'jwtSuccess', 'jwtError'],
          service: sessionOperations.getMemberJwt,
          gives: 'response',
          fails: response => standardFailure(response).message,
        },
      }),
      appInit: {
        request: 'initSession',
        success: 'initSessionSuccess',
        failure: 'initSessionFailure',
        keys: ['initializing', null, null],
      },
      digitalAppInit: {
        request: 'digitalInitSession',
        success: 'digitalInitSessionSuccess',
        failure: 'digitalInitSessionFailure',
        keys: ['initializingDigital', null, null],
      },
      legacyAppInit: {
        request: 'legacyInitSession',
        success: 'legacyInitSessionSuccess',
        failure: 'legacyInitSessionFailure',
        keys: ['initializingLegacy', null, null],
      },
    },
  },
  {
    // Until this start has succeeded no plan is open, not even the last one.
    initSession: () => ({ ...START, initializing: true }),
    initSessionSuccess: () => ({ initialized: true }),
    enterPlan: () => ({ entered: true }),
    digitalInitSessionSuccess: () => ({ initializedDigital: true }),
    legacyInitSessionSuccess: () => ({ initializedLegacy: true }),
    languagePreferenceSuccess: 'languagePreference',
    /** The device keeps the language as "EN" or "ES". */
    changeStoredLanguage: (stored: string) => {
      const language = languageOf({ language: stored.toLowerCase() });
      return { languagePreference: language, chosenLanguage: language, isChoiceTheirs: true };
    },
    choiceKnown: () => ({ isChoiceKnown: true }),
    /** From now on, somebody else may be using the device. */
    leaveChosenLanguage: () => ({ isChoiceTheirs: false }),
    changeLanguageChanged: 'languageChanged',
    forgetSideMenu: () => ({ sideMenu: null }),
    keepLanguage: (endsByItself: boolean, { languagePreference }) => ({
      languageLeft: endsByItself ? languagePreference : null,
    }),
    changeOrientation: 'isPortrait',
    changeForceLogout: 'forceLogout',
    showBottomTabBarReducer: 'showBottomTabBar',
    showNavigationOverlay: 'showNavOverlay',
    changeCurrentTab: 'currentTab',
    changeTouchEnabled: 'touchEnabled',
    changeTouchAvailable: 'touchAvailable',
    changeCredentialStored: 'credentialStored',
    changeSaveUserIdEnabled: 'saveUserIdEnabled',
    changeSaveUserIdStored: 'saveUserIdStored',
    updateFaceIdStatus: 'faceIdStatus',
    resetMember: (occasion: Parameters<typeof resetMember>[0], before) => {
      const left = { ...START, ...VIEW, ...MEMBER };
      if (occasion !== 'signOut') return { ...left, initializing: before.initializing };
      const language = languageOfSignIn(before);
      const contentSuccess = before.contentSuccess?.language === language ? before.contentSuccess : null;
      return { ...left, languagePreference: language, isChoiceTheirs: false, contentSuccess };
    },
  },
);

/** Whether the plan opened last has started in the app. One that opens on the website never does. */
export function isPlanOpen(root: object) {
  const { initialized, initializedDigital, initializedLegacy } = settings.read(root);
  return initialized && (initializedDigital || initializedLegacy);
}

/** Whether the member can move around in their plan. Whatever opens or preloads its pages checks this. */
export const isPlanEntered = (root: object) => settings.read(root).entered;

/** The language that the member wants instead of the one that their plan has on record. */
export function getWantedLanguage(root: object): Language | undefined {
  const { chosenLanguage, isChoiceTheirs } = settings.read(root);
  if (chosenLanguage) return isChoiceTheirs ? chosenLanguage : undefined;
  return deviceLanguage() === 'es' ? 'es' : undefined;
}

export const getLanguageOfSignIn = (root: object) => languageOfSignIn(settings.read(root));

/** Whether the sign-in page has its words. The English ones are built in; without an answer, they have to do. */
export function hasWords(root: object) {
  const { isChoiceKnown, contentSuccess, contentError } = settings.read(root);
  const language = getLanguageOfSignIn(root);
  return (
    isChoiceKnown && (language === 'en' || contentSuccess?.language === language || contentError !== null)
  );
}
