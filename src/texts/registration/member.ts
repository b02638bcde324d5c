import type { With } from '../fill';

/** A member's new account. */
export interface MemberTexts {
  areYouSureCancelYourRegistration: string;
  typedIsLost: string;

  aboutYou: string;
  whoAreYou: string;
  whoAreYouNote: string;
  notFoundTitle: string;
  notFound: string;
  hasAccountTitle: string;
  hasAccount: string;
  findUserId: string;
  webRegistration: string;
  webNavigateUrl: string;

  email: string;
  whereToSend: string;
  whereToSendNote: string;
  invitedElsewhere: string;
  /** The code is only sent to an address that the plan already has: anywhere else, it would prove nothing. */
  codeToFileNote: string;
  noMailThere: string;
  sendCode: string;

  /** The name of the step. */
  letter: string;
  phiCode: string;
  pHICodeSendYouEverydayAddressBySnailMail: string;
  ifDonotRecieveRequestbyClicking: string;
  pleaseUsetheCodeSentToday: string;
  letterHelp: string;
  sendLetter: string;
  haveCode: string;
  letterSentTitle: string;
  /** Doesn't say how to get back to the button for the code, because that differs. */
  letterSent: string;
  letterReturn: string;

  code: string;
  enterCode: string;
  codeSentTo: With<'email'>;
  codeFromEmail: With<'email'>;
  PHIcodeTodaySnailMail: string;

  userIdAndPassword: string;
  chooseCredentials: string;
  userIdTip: string;
  passwordTip: string;
  passwordAgain: string;
  invalidPasswordMatch: string;
  userIdTaken: string;

  securityQuestions: string;
  chooseQuestions: string;
  chooseQuestionsNote: string;
  createAccount: string;
  notCreatedTitle: string;
  notCreated: string;
  createdUnknownTitle: string;
  createdUnknown: string;
  lookAgain: string;
  tryToSignIn: string;

  verifySuccess: string;
  accountReady: string;
  accountFinish: string;
  yourUserId: string;
  forgottenUserId: string;
  waitsInside: string;
  idCardWaits: string;
  idCardWaitsNote: string;
  benefitsWait: string;
  benefitsWaitNote: string;
  billsWait: string;
  billsWaitNote: string;
}
