import type { With } from '../fill';

/** Texts that creating an account and recovering one have in common. */
export interface EntranceTexts {
  next: string;
  yes: string;
  no: string;
  callNow: string;
  toSignIn: string;

  needHelp: string;
  needHelpTitle: string;
  needHelpDesc: string;

  /** On the sample card. */
  sampleName: string;
  sampleTitle: string;
  sampleFront: string;
  sampleBack: string;
  memberId: string;
  memberIdPlace: string;
  seeBothSides: string;
  noCard: string;

  notCheckedTitle: string;
  notChecked: string;
  notReached: string;
  offline: string;
  lockedTitle: string;
  lockedUntil: With<'time'>;
  locked: string;
  tokenExpiredTitle: string;
  tokenExpired: string;
  otherAppTitle: With<'app'>;
  otherApp: With<'app'>;

  question: With<'number'>;
  chooseQuestion: string;
  ownQuestion: string;
  yourQuestion: string;
  answer: string;
  answerHint: string;
  questionLength: string;
  questionTwice: string;
  answerLength: string;
  answerTwice: string;
  securityGuidelines: string;
  securityRules: readonly string[];
  securityExamples: readonly string[];
  readyQuestions: readonly string[];
}
