import { sendEvent } from '@/services/analytics';

/** The action and label of each event. In [brackets] is a word that differs between face and fingerprint. */
const EVENTS = {
  enabled: ['[auth] enabled', '[auth] enabled on this device'],
  disabled: ['[auth] disabled', '[auth] not enabled on this device'],
  notEnrolled: ['[auth] not enrolled', '[auth] available, but not setup'],
  noPasscode: ['[auth] setup incomplete', '[auth] enrolled and available, but no passcode is setup'],
  locked: ['[auth] locked', '[auth] locked'],
  unavailable: ['[auth] disabled', '[auth] not available on this device'],

  prompted: ['[auth] request', 'requesting [way] authentication'],
  authenticated: ['[sensor] success', 'successfully authenticated the user with their [way]'],
  failed: ['[sensor] failed', 'authentication of users [way] failed'],
  userCanceled: ['[sensor] canceled', 'user canceled [auth]'],
  systemCanceled: ['[sensor] canceled', 'system canceled [auth]'],
  promptWithoutPasscode: [
    '[sensor] setup incomplete',
    '[sensor] enrolled and available, but no passcode is setup',
  ],
  promptNotEnrolled: ['[sensor] not enrolled', '[sensor] available, but not setup'],
  promptLocked: ['[sensor] locked', '[sensor] locked'],
  credentialsRetrieved: [
    'credentials retrieved',
    'successfully retrieved users credentials after [way] authentication, attempting login',
  ],
  credentialsNotRetrieved: [
    'credentials not retrieved',
    'failed to retrieve users credentials after fingerprint authentication',
  ],

  turnedOn: ['enable [sensor]', 'enabling [sensor] on iOS'],
  turnedOff: ['disable [sensor]', 'disabling [sensor] on iOS'],
  turningOff: ['[lower auth]', 'disabling [lower auth] for the app'],
  boxPressed: ['[box] checkbox', 'user clicked on [box] checkbox'],

  userIdSaved: ['Save User ID enabled', 'Saved User ID on this device'],
  userIdNotSaved: ['Save User ID disabled', 'Saved User ID removed on this device'],
  userIdWithoutPasscode: ['Save user ID setup incomplete', 'No passcode set up to save user ID'],
  userIdUnavailable: ['fingerprint auth disabled', 'Biometrics not available to save user ID on this device'],
  userIdRetrieved: [
    'Save user id retrieved',
    'successfully retrieved users credentials after saving user id, attempting login',
  ],
  userIdTurnedOn: ['Enable Save user ID', 'enabling Save user ID on iOS'],
  userIdTurnedOff: ['disable save user ID', 'disabling save user ID on iOS'],
  userIdTurningOff: ['disabling save user id', 'disabling save user id for the app'],
  userIdBoxPressed: ['userID checkbox', 'user clicked on userID checkbox'],

  declined: ['declined tou', 'user declined the touch tou, disabling [sensor]'],
  userIdDeclined: ['declined save user id tou', 'user declined the save user id tou'],
  allDeclined: ['declined tou', 'user declined the touch tou, disabling [sensor] and save user id'],
} as const;

export type DeviceEvent = keyof typeof EVENTS;

const NAMES: Readonly<Record<string, readonly [face: string, finger: string]>> = {
  auth: ['Face ID auth', 'fingerprint auth'],
  'lower auth': ['face id auth', 'fingerprint auth'],
  sensor: ['Face ID', 'fingerprint auth'],
  way: ['Face ID', 'fingerprint'],
  box: ['face Id', 'touch Id'],
};

/** Sends events about signing in with the help of the device. */
export function sendDeviceEvent(event: DeviceEvent, hasFaceId: boolean, scenario = 'login scenario') {
  const [action, label] = EVENTS[event].map(text =>
    text.replace(/\[(.+?)\]/g, (_place, name: string) => NAMES[name]?.[hasFaceId ? 0 : 1] ?? ''),
  );
  sendEvent(scenario, action, label);
}
