/*
 * Holds the English sign-in texts as a plain constant, so reading them needs no request and works
 * before anybody has signed in or while there is no connection. The type import fixes which keys
 * must exist, and the phones module supplies the one number and its opening hours. Everything is
 * put together once, when the module is first loaded, and code that shows the sign-in page only
 * has to read the finished strings.
 */
import type { LoginTexts } from './login';
import { phones } from './phones';

/**
 * Must come before the object below, because callMessage reads the number and the English hours
 * while that object is being built. A later change to phones would not alter the finished string.
 */
const { memberServices } = phones;

/**
 * The annotation makes the compiler reject a missing or misspelled key. In version, "[version]" is
 * ordinary text and not a template expression, so it has to be replaced before display: with 5.2
 * it reads "Version 5.2". Several messages promise behavior, for example that a password sign-in
 * turns off Face ID and forgets the user ID, so they must change together with the sign-in code.
 * Face ID and fingerprint have separate wordings in loginErrorAlert1 and loginErrorAlert2, whereas
 * loginErrorAlert3 covers both.
 */
export const login: LoginTexts = {
  morningGreeting: 'Good morning',
  afternoonGreeting: 'Good afternoon',
  eveningGreeting: 'Good evening',
  signInHint: 'Sign in to see your benefits, claims and care.',
  userId: 'User ID',
  signIn: 'Sign in',
  signingIn: 'Signing you in',
  openingPlan: 'Opening your plan',
  useFaceId: 'Use Face ID',
  useFingerprint: 'Use your fingerprint',
  forgotUserIdOrPassword: 'Forgot user ID or password?',
  createAccount: 'Create an account',
  helpAndResources: 'Help and resources',
  caregiverAccount: 'Create an account as a caregiver',

  rememberUserId: 'Remember my user ID',
  turnOnFaceId: 'Use Face ID next time',
  turnOnFingerprint: 'Use my fingerprint next time',
  forgetDevice: 'Forget me on this device',
  biometricsPrompt: 'Sign in to your plan',
  biometricsFailed: 'Oops! Something went wrong. We couldn’t read your Biometrics. Please try again.',
  setFaceId: "Using Face ID is easy! Just go to your phone's settings to set it up now.",
  setTouchId: "Using fingerprint authentication is easy! Just go to your phone's settings and set it up now.",
  faceIdError: 'Sorry! Looks like your Face ID isn’t working. Please log in using your user ID and password.',
  touchIdLocked:
    'Sorry! For security, fingerprint authentication has been locked. Please unlock it in your phone settings. Then you can set up fingerprint authentication in the app.',
  loginErrorAlert1:
    'Signing in with your password turns off Face ID and forgets your user ID on this device. You can turn both on again.',
  loginErrorAlert2:
    'Signing in with your password turns off your fingerprint and forgets your user ID on this device. You can turn both on again.',
  loginErrorAlert3:
    'Signing in as somebody else removes the saved user ID and turns off Face ID or fingerprint.',
  loginErrorAlert4: 'Signing in this way removes the user ID saved on this device.',

  NoOrLowNetworkHeader: 'No connection',
  NoOrLowNetworkMessage: 'We can’t reach your plan. Check your connection, then sign in again.',
  NoOrLowNetworkOK: 'OK',
  signInWaitsMessage:
    'We can’t reach your plan. Check your connection. As soon as it is back, we go on by ourselves.',
  signInFailedHeader: 'That didn’t work',
  signInFailedMessage: 'We could not sign you in. Nothing is lost: please try again in a moment.',
  signInLateHeader: 'This takes too long',
  signInLateMessage: 'Your plan does not answer right now. Nothing is lost: please try again in a moment.',
  signInDismissed: 'The sign-in page has closed. Press “Sign in” to go on.',
  passwordNeededHeader: 'Please use your password',
  passwordNeededMessage:
    'Now and then we make sure that it’s you. Sign in with your user ID and password this time.',
  biometricsChangedMessage:
    'A face or fingerprint was added to this phone or changed. To keep your plan yours, sign in with your password once. After that, the phone lets you in again.',
  forgotTitle: 'What did you forget?',
  forgotUserId: 'My user ID',
  forgotPassword: 'My password',
  accountRecovery: 'Account Recovery',
  needHelpPhone: 'Need help?',
  callMessage: `Call us at ${memberServices.number}, ${memberServices.hours.en}`,
  callFromPhone: 'Please call this number from a phone.',

  typingClearedHeader: 'We cleared the page',
  typingClearedMessage:
    'Nobody touched it for a while, so we removed what was typed. You can start again whenever you like.',

  terms: 'Terms of use',
  accessibility: 'Accessibility',
  nonDisc: 'Non-discrimination notice',
  privacy: 'Privacy statement',
  findCare: 'Find a doctor',
  support: 'Support',
  version: 'Version [version]',

  oops: 'Oops!',
  error: 'Error',
  cancel: 'Cancel',
  yes: 'Yes',
  agree: 'Agree',
  disagree: 'Disagree',
};
