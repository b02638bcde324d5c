import type { SurveyTexts } from '../../../../src/texts/onboarding/survey';

export const survey: SurveyTexts = {
  hraTitle: 'Tell us about your health',
};
