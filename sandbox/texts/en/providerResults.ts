import type { ProviderResultTexts } from '../../../src/texts/providerResults';

export const providerResults: ProviderResultTexts = {
  allCare: 'Doctors and places of care',
  outsideHospitals: 'Doctors and centers',
  inHospitals: 'Hospitals',
  next: 'Next',
  ownHome: 'Home',
  ownPosition: 'You are here',
};
