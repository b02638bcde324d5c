import type { SurveyTexts } from '../../../../src/texts/onboarding/survey';

export const survey: SurveyTexts = {
  hraTitle: 'Cuéntenos de su salud',
};
