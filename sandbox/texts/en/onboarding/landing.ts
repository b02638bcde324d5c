import type { LandingTexts } from '../../../../src/texts/onboarding/landing';

export const landing: LandingTexts = {
  dashboardTitle: 'Let’s set up your plan',
  dasboardDesc: 'Stop when you like: we keep your place.',
};
