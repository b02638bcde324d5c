/** The sign-in screen. */
export interface LoginTexts {
  morningGreeting: string;
  afternoonGreeting: string;
  eveningGreeting: string;
  signInHint: string;
  signIn: string;
  signingIn: string;
  useFaceId: string;
  useFingerprint: string;
  forgotUserIdOrPassword: string;
  createAccount: string;
  helpAndResources: string;
  rememberUserId: string;
  userId: string;
  NoOrLowNetworkHeader: string;
  NoOrLowNetworkMessage: string;
  NoOrLowNetworkOK: string;
  signInFailedHeader: string;
  signInFailedMessage: string;
  loginErrorAlert1: string;
  loginErrorAlert2: string;
  loginErrorAlert3: string;
  loginErrorAlert4: string;
  needHelpPhone: string;
  callMessage: string;
  cancel: string;
  yes: string;
  agree: string;
  disagree: string;
}
