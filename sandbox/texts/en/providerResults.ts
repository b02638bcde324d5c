import type { ProviderResultTexts } from '../../../src/texts/providerResults';

export const providerResults: ProviderResultTexts = {
  allCare: 'Doctors and places of care',
  searching: 'Looking for who is near and takes your plan …',
  nameTooShort: 'Enter at least three letters of the name.',
  outsideHospitals: 'Doctors and centers',
  inHospitals: 'Hospitals',
  next: 'Next',
  ownHome: 'Home',
  ownPosition: 'You are here',
  offlineTitle: 'You are not connected',
  offlineText: 'Your search is kept. Try again once the phone has a connection; calls may work already.',
  slowTitle: 'This takes longer than it should',
  slowText: 'Many people are searching right now. Try again in a minute: your search is kept.',
  refusedTitle: 'The search is not working right now',
  refusedText:
    'This is our fault, not yours. Try again, or call the number on your ID card: we look for you.',
  brokenTitle: 'The list can’t be shown right now',
  brokenText: 'It did not arrive whole. Try again: your search is kept.',
  partAwayTitle: 'Treatments can’t be estimated there',
  partAwayText: 'Estimates use doctors and places in your plan’s own network, which ends at the state line.',
  neutralNotificationOne: 'You can also',
  neutralNotificationLinkDesc: 'let your plan choose a doctor',
  neutralNotificationLink: 'https://example.com/choose-for-me',
  neutralNotificationTwo: 'who has room for you.',
};
