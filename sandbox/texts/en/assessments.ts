/*
 * Supplies the English wording for the health questions: the header, the buttons, the message for
 * when no questions are waiting, and a tooltip on who sees the answers. It holds plain strings and
 * no logic.
 */
import type { AssessmentsTexts } from '../../../src/texts/assessments';

export const assessments: AssessmentsTexts = {
  headerTitle: 'Tell us how you are',
  headerDesc: 'Your answers help us to help you. Nobody has to answer.',
  assessments: 'Health questions',
  HRAButtonText: 'Answer the questions',
  PPVSurveyButtonText: 'Tell us about your visit',
  look: 'Have a look',
  noSurveysDescOne: 'No questions for you right now',
  noSurveysDescTwo: 'Your care checklist has what’s good for you this year.',
  noSurveysButtonText: 'Open my checklist',
  toolTipHeader: 'Who sees my answers?',
  toolTipDesc: 'Your care team and the nurses of your plan. They change nothing about what your plan pays.',
};
