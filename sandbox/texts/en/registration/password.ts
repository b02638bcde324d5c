import { phones } from '../../../../src/texts/phones';
import type { PasswordTexts } from '../../../../src/texts/registration/password';

const { number } = phones.memberServices;

export const password: PasswordTexts = {
  whoForgot: 'Forgot your password?',
  whoForgotNote: 'Tell us who you are. Then you can choose a new one.',
  forgotUserIdToo: 'I forgot my user ID, too',
  noMatchTitle: 'This doesn’t match',
  noMatch: `Check the user ID and the date of birth. We’re glad to help: ${number}.`,
  noWayToProveTitle: 'Please call us',
  noWayToProve: `We have no address and no security questions to check that it’s you. Please call us at ${number}.`,

  howToProve: 'How should we check that it’s you?',
  howToProveNote: 'Then you can choose a new password.',
  codeByEmail: 'A code by email',
  codeByEmailNote: 'We send it to [email]. You need to open that mailbox now.',
  codeByLetter: 'A code by letter',
  codeByLetterNote: 'It goes to your address on file. No letter yet? Ask for one on the next page.',
  byQuestions: 'Your security questions',
  byQuestionsNote: 'You chose them with your account. Answer the ones that you remember.',
  beforeQuestions: 'We show them only to you. So first tell us what only you should know.',
  answersMissing: 'Answer at least one question.',
  answersWrong: 'That doesn’t match what we have on file. Try again.',
  sendTheCode: 'Send the code',
  noneOfThese: `If none of these works for you, call us at ${number}.`,
  stopProving: 'Are you sure you want to cancel verification process?',

  letterTitle: 'A code by letter',
  letterNote: 'We send codes to your home, so that only you get them. A letter takes a few days.',
  letterReturn:
    'When it arrives, press “Forgot user ID or password?” on the sign-in page, choose “My password”, and then “I have a code”.',
  codeFromLetter: 'It has six digits and is in the letter we sent to your home.',

  newPassword: 'Choose a new password',
  savePassword: 'Save the new password',
  notChanged: 'Your password wasn’t changed. Your old one still works. Please try another one.',
  maybeChanged: 'We got no answer, so your password may have changed already. Press “Try again” to find out.',
  tryNewPassword:
    'We don’t know whether your new password has arrived. Try to sign in with it. If that doesn’t work, your old one still does.',
  passwordChangeOptIn: 'Keep your old password?',
  confirmation: 'Your password is changed',
  successDesc: `Sign in with the new one from now on. Other devices are signed out now. If somebody else may have known the old one, call us at ${number}.`,
};
