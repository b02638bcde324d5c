import type { With } from './fill';

/** Five questions, and the doctors who match the answers. */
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
  /** Asks for the specialty within the chosen type of doctor. */
  field: string;
  kindMissing: string;
  /** Each announces the next question. */
  placeNext: string;
  languageNext: string;
  genderNext: string;
  hoursNext: string;
  matchesNext: string;

  placeTitle: string;
  placeName: string;
  /** In person or by video. */
  pleaseSelect: string;
  physicalLocation: string;
  virtualOnlyProviders: string;
  searchRadius: string;

  languageTitle: string;
  language: string;
  languageName: string;
  /** What happens to doctors who don't meet a preference. */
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
  /** Above a list with specialists of all kinds, with a button for choosing one kind. */
  anyField: string;
  chooseField: string;
  /** Above a comparison. */
  yourWishes: string;
  editPreferences: string;
  startNewSearch: string;
  seeAllMatches: string;
  /** After a search for video visits. */
  allNote: string;
  noneTitle: string;
  noneMessage: string;
  /** If any distance will do. */
  noneByVideo: string;
  noNetworkTitle: string;
  noNetworkMessage: string;

  /** "Fits 4 of 5 preferences", on three lines. */
  fits: string;
  ofWishes: With<'met' | 'count'>;
  wishes: string;
  /** Tells screen readers that a preference isn't met, which others see from an icon. */
  notMet: string;
  /** The preferences, and what replaces those that aren't met. */
  away: With<'miles'>;
  speaks: With<'language'>;
  speaksNo: With<'language'>;
  otherHours: string;
}
