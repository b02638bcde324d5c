import type { SurveyTexts } from '../../../../src/texts/onboarding/survey';
import { phones } from '../../../../src/texts/phones';

const { nurseLine, medicare } = phones;

export const survey: SurveyTexts = {
  surveyQuestion: 'Question [step] of [count]',
  aboutYourHealth: 'Your health',
  whyWeAskHealth: 'We use your answer to suggest help that fits.',
  onlyTheirs: 'Only [name] can answer. You can read the questions.',
  skipQuestions: 'Skip the questions',
  surveyChooseOne: 'Choose the answer that fits best, or skip the questions.',
  surveyChooseAny: 'Check all that apply, or skip the questions.',
  surveyRefused: 'Your answer wasn’t saved. Please try again.',
  surveyUnknown: 'We don’t know yet whether your answer was saved. Try again, and we’ll check.',
  surveySent: 'Your answer is saved.',

  topReviewHeader: 'Good to hear',
  topReviewDesc: 'Your plan helps you',
  topReviewDesc1: 'stay well',
  topReviewDesc2: 'at no cost.',
  topReviewLink: 'See the programs',
  bottomReviewHeader: 'You don’t have to face this alone',
  bottomReviewDesc: 'Our nurses can help.',
  bottomReviewEmail: 'See what they do',
  bottomReviewDesc1: '',
  bottomReviewCallDesc: 'Call a nurse',
  bottomReviewCall: nurseLine.number,
  bottomReviewCallDesc1: nurseLine.hours.en,

  assessmentStep: 'One more offer',
  assessmentTitle: 'Your personal health assessment',
  letsGo: "Let's Go!",
  notNow: 'Not now',

  hraTitle: 'Ten minutes for your health',
  hraDescription:
    'Once a year we ask members of your plan how they are. It’s called a health risk assessment.',
  accordionTitle1: 'Why does it help me?',
  accordionText1:
    'Your answers show what you may need: a ride to the doctor, help at home, or a nurse who looks after you.',
  accordionTitle2: 'What will you ask?',
  accordionText2:
    'How you feel, which medicines you take, and what is hard for you day to day. You can leave out any question.',
  accordionTitle3: 'Who sees my answers?',
  accordionText3:
    'Your care team, so that they can plan with you. Your answers never change what your plan covers or costs.',
  hraCallText: 'Call',
  hraCallNumber: medicare.number,
  hraCallHours: `We’re here ${medicare.hours.en}, and ask you the questions by phone.`,
};
