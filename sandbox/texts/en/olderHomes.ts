import type { OlderHomeTexts } from '../../../src/texts/olderHomes';

export const olderHomes: OlderHomeTexts = {
  morningGreeting: 'Good morning',
  afternoonGreeting: 'Good afternoon',
  eveningGreeting: 'Good evening',

  orvBannerFlag: 'Y',
  orvBannerText: 'Some pharmacies leave our network in January.',
  orvBannerSubTextOne: 'See which ones.',
  orvBannerLink: 'https://example.com/pharmacy-changes',
  orvBannerSubTextTwo: 'Is yours on the list?',
  orvBannerSubTextThree: 'Find another one near you.',
  orvBannerLinkTwo: 'https://example.com/pharmacies',
  orvBannerSubTextFour: '',

  manageShortcuts: 'Manage shortcuts',
  pleaseAddRemoveShortcuts: 'Nothing has changed yet. Add or remove a shortcut first.',

  taskDone: 'I did this',
  taskDismiss: 'Dismiss',
  moreTasks: 'Look for more tips',
  help: 'Help',
};
