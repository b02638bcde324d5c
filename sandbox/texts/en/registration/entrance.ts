import { phones } from '../../../../src/texts/phones';
import type { EntranceTexts } from '../../../../src/texts/registration/entrance';

const { number, hours } = phones.memberServices;

export const entrance: EntranceTexts = {
  next: 'Next',
  yes: 'Yes',
  no: 'No',
  callNow: 'Call now',
  toSignIn: 'Go to sign-in',

  needHelp: 'Get help by phone',
  needHelpTitle: 'We’re glad to help',
  needHelpDesc: `Call us at ${number}, ${hours.en} Have your member ID card at hand if you can.`,

  sampleName: 'Your name',
  sampleTitle: 'Your ID card',
  sampleFront: 'Front of the card',
  sampleBack: 'Back of the card',
  memberId: 'Member ID',
  memberIdPlace: 'It is on the front of your ID card.',
  seeBothSides: 'See both sides',
  noCard: `No card at hand? Call ${number}.`,

  notCheckedTitle: 'We couldn’t check this',
  notReached:
    'You seem to be offline. What you typed is still here. Check your connection. As soon as it is back, we go on by ourselves.',
  offline: 'You seem to be offline. What you typed is still here. Check your connection, then try again.',
  notChecked: 'Something went wrong on our side. What you typed is still here. Please try again in a moment.',
  lockedTitle: 'Too many tries',
  lockedUntil:
    `To keep accounts safe, there’s a short wait now. You can try again at [time], or call us at ${number}.` as const,
  locked: `To keep accounts safe, this is closed for now. Please call us at ${number}, or try again another day.`,
  tokenExpiredTitle: 'Please start again',
  tokenExpired: 'To keep your data safe, this page closes after a while. Nothing was changed.',
  otherAppTitle: 'Your plan is with [app]',
  otherApp: `This app is for other plans. Get the [app] app, or call us at ${number}.` as const,

  question: 'Question [number]',
  chooseQuestion: 'Choose a question',
  ownQuestion: 'Write my own question',
  yourQuestion: 'Your question',
  answer: 'Your answer',
  answerHint: 'Choose answers that only you know.',
  questionLength: 'Write a question with 4 to 255 characters.',
  questionTwice: 'You have this question already.',
  answerLength: 'Write an answer with 3 to 30 characters.',
  answerTwice: 'Write an answer that is neither the question nor another answer.',
  securityGuidelines: 'Rules for your questions',
  securityRules: [
    'Questions: 4 to 255 characters',
    'Questions: each one different from the others',
    'Answers: 3 to 30 characters',
    'Answers: different from their question and from the other answers',
  ],
  securityExamples: ['Question: What was your favorite color?', 'Answer: Green'],
  readyQuestions: [
    'What was the name of your first pet?',
    'In which town were you born?',
    'What was your first job?',
    'What was the name of your first school?',
    'What was your favorite food as a child?',
    'What was your first car?',
  ],
};
