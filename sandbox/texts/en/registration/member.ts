import { phones } from '../../../../src/texts/phones';
import type { MemberTexts } from '../../../../src/texts/registration/member';

const { number } = phones.memberServices;

export const member: MemberTexts = {
  areYouSureCancelYourRegistration: 'Stop creating your account?',
  typedIsLost: 'What you typed will be gone.',

  aboutYou: 'About you',
  whoAreYou: 'Who are you?',
  whoAreYouNote: 'We use this to find your plan. Your ID card helps.',
  notFoundTitle: 'We did not find you',
  notFound: `Compare what you typed with your ID card, or call us at ${number}.`,
  hasAccountTitle: 'You have an account already',
  hasAccount: 'You don’t need another one. Sign in, or let us find your user ID.',
  findUserId: 'Find my user ID',
  webRegistration: 'Create it on the web',
  webNavigateUrl: 'https://example.com/create-an-account',

  email: 'Email',
  whereToSend: 'Where can we send a code?',
  codeToFileNote:
    'The code shows that it’s you, so it goes to the address we have on file. You can change the address once you have signed in.',
  noMailThere: `Can’t open that mailbox? Call us at ${number}.`,
  whereToSendNote: 'The code shows that it’s you. Use the address where your invitation came.',
  invitedElsewhere: 'Your invitation went to another address. Please use that one.',
  sendCode: 'Send the code',

  letter: 'Letter',
  phiCode: 'A code by letter',
  pHICodeSendYouEverydayAddressBySnailMail:
    'To protect your health information, we send you a code by mail, to the address that your plan has on file.',
  ifDonotRecieveRequestbyClicking: 'No letter yet? Ask for one. It takes up to 5 days.',
  pleaseUsetheCodeSentToday: 'If you got several letters, use the code in the newest one.',
  letterHelp: `Have you moved, or can’t you wait? Call us at ${number}.`,
  sendLetter: 'Send me a letter',
  haveCode: 'I have a code',
  letterSentTitle: 'Success!',
  letterSent: 'We’re mailing your code to the address we have on file.',
  letterReturn:
    'You can close this page: the letter still comes. When you have it, choose “Create an account” again, tell us who you are, and go on with the code by letter.',

  code: 'Code',
  enterCode: 'Enter your code',
  codeSentTo: 'We sent it to [email]. Check your spam folder, too.',
  codeFromEmail: 'Use the one from our newest email to [email].',
  PHIcodeTodaySnailMail: 'It is in the newest letter that we sent to your address on file.',

  userIdAndPassword: 'User ID and password',
  chooseCredentials: 'Choose what you’ll sign in with',
  userIdTip: 'You type it each time you sign in. Many people use their name with a dot, such as ana.lopez.',
  passwordTip: 'A few words in a row are easy to remember and hard to guess.',
  passwordAgain: 'Type the password again',
  invalidPasswordMatch: 'This is not the same password.',
  userIdTaken: 'Somebody else has this user ID. Add a number or another word.',

  securityQuestions: 'Security questions',
  chooseQuestions: 'For the day you forget your password',
  chooseQuestionsNote: 'These three answers let you back into your account.',
  createAccount: 'Create account',
  notCreatedTitle: 'Your account was not created',
  notCreated: 'Everything you typed is still here. Please try again in a moment.',
  createdUnknownTitle: 'We got no answer',
  createdUnknown: 'Your account may be ready. Checking again won’t create a second one.',
  lookAgain: 'Look again',
  tryToSignIn: 'Try to sign in',

  verifySuccess: 'All steps done',
  accountReady: 'Your account is ready',
  accountFinish: 'Sign in with this user ID and the password you have just chosen.',
  yourUserId: 'Your user ID',
  forgottenUserId: 'If you forget it, we can find it for you.',
  waitsInside: 'What you’ll find inside',
  idCardWaits: 'Your ID card',
  idCardWaitsNote: 'Show it at the doctor’s, from today.',
  benefitsWait: 'What your plan pays',
  benefitsWaitNote: 'Look it up before a visit.',
  billsWait: 'Your claims and bills',
  billsWaitNote: 'See what you owe, and why.',
};
