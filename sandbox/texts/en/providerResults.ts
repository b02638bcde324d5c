import type { ProviderResultTexts } from '../../../src/texts/providerResults';

export const providerResults: ProviderResultTexts = {
  allCare: 'Doctors and places of care',
  next: 'Next',
  ownHome: 'Home',
  ownPosition: 'You are here',
};
