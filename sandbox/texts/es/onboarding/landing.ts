import type { LandingTexts } from '../../../../src/texts/onboarding/landing';

export const landing: LandingTexts = {
  dashboardTitle: 'Prepare su plan',
  dasboardDesc: 'Pare cuando quiera: guardamos su lugar.',
};
