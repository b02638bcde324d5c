import type { With } from './fill';
/** Signing in, what the device stores for it, and what is available without it. */
export interface LoginTexts {
  morningGreeting: string;
  afternoonGreeting: string;
  eveningGreeting: string;
  signInHint: string;
  userId: string;
  signIn: string;
  signingIn: string;
  openingPlan: string;
  useFaceId: string;
  useFingerprint: string;
  forgotUserIdOrPassword: string;
  createAccount: string;
  helpAndResources: string;
  caregiverAccount: string;

  rememberUserId: string;
  turnOnFaceId: string;
  turnOnFingerprint: string;
  forgetDevice: string;
  /** Shown by the phone when it asks for a face or a fingerprint. */
  biometricsPrompt: string;
  biometricsFailed: string;
  setFaceId: string;
  setTouchId: string;
  faceIdError: string;
  touchIdLocked: string;
  loginErrorAlert1: string;
  loginErrorAlert2: string;
  loginErrorAlert3: string;
  loginErrorAlert4: string;

  NoOrLowNetworkHeader: string;
  NoOrLowNetworkMessage: string;
  NoOrLowNetworkOK: string;
  signInWaitsMessage: string;
  signInFailedHeader: string;
  signInFailedMessage: string;
  signInLateHeader: string;
  signInLateMessage: string;
  signInDismissed: string;
  passwordNeededHeader: string;
  passwordNeededMessage: string;
  biometricsChangedMessage: string;
  forgotTitle: string;
  forgotUserId: string;
  forgotPassword: string;
  accountRecovery: string;
  needHelpPhone: string;
  callMessage: string;
  /** For tablets, which can't dial the number above this text. */
  callFromPhone: string;

  /** Shown if somebody left the device alone while creating or recovering an account. */
  typingClearedHeader: string;
  typingClearedMessage: string;

  terms: string;
  accessibility: string;
  nonDisc: string;
  privacy: string;
  findCare: string;
  support: string;
  version: With<'version'>;

  oops: string;
  error: string;
  cancel: string;
  yes: string;
  agree: string;
  disagree: string;
}
