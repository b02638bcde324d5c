import type { With } from './fill';

/** Five questions, and the doctors who fit. */
export interface DoctorMatchTexts {
  question: With<'step' | 'count'>;
  next: string;
  wishesSoFar: string;
  noPref: string;

  kindTitle: string;
  kindName: string;
  pcd: string;
  specialist: string;
  mentalHealthProfessional: string;
  /** Which of the doctors of one kind. */
  field: string;
  kindMissing: string;
  /** Each says what the member will be asked next. */
  placeNext: string;
  languageNext: string;
  genderNext: string;
  hoursNext: string;
  matchesNext: string;

  placeTitle: string;
  placeName: string;
  /** How the member wants to be seen. */
  pleaseSelect: string;
  physicalLocation: string;
  virtualOnlyProviders: string;
  searchRadius: string;

  languageTitle: string;
  language: string;
  languageName: string;
  /** What becomes of doctors who don't fulfil a wish. */
  wishNote: string;

  genderTitle: string;
  genderName: string;
  man: string;
  woman: string;

  hoursTitle: string;
  hoursName: string;
  choicesFailed: string;

  bestTitle: With<'count'>;
  oneBestTitle: string;
  allTitle: string;
  youAskedFor: string;
  /** Over specialists of all kinds, and the way to one kind. */
  anyField: string;
  chooseField: string;
  /** Over a comparison. */
  yourWishes: string;
  editPreferences: string;
  startNewSearch: string;
  seeAllMatches: string;
  /** After a search for visits by video. */
  allNote: string;
  noneTitle: string;
  noneMessage: string;
  /** Where distance is all the same. */
  noneByVideo: string;
  noNetworkTitle: string;
  noNetworkMessage: string;

  /** "Fits 4 of 5 wishes", on three lines. */
  fits: string;
  ofWishes: With<'met' | 'count'>;
  wishes: string;
  /** Before a wish that isn't met, for who can't see its sign. */
  notMet: string;
  /** The wishes, and what stands in the place of those that aren't met. */
  away: With<'miles'>;
  speaks: With<'language'>;
  speaksNo: With<'language'>;
  otherHours: string;
}
