/*
 * Words the steps of a search for a doctor and the list of matches that comes out of it. The
 * questions ask for the kind of doctor, the place, the language, the gender and the office hours,
 * and the result texts then say how well each doctor fits these wishes.
 */
import type { DoctorMatchTexts } from '../../../src/texts/doctorMatch';

/**
 * The texts ending in Next announce the following step, so they fix the order of the questions;
 * hoursNext even promises that one question is left. [count] means the number of questions in
 * question, of matches in bestTitle and of wishes in ofWishes. A single match has its own title,
 * since bestTitle would read "Your 1 best matches".
 */
export const doctorMatch: DoctorMatchTexts = {
  question: 'Question [step] of [count]',
  next: 'Next',
  wishesSoFar: 'Your wishes so far',
  noPref: 'No preference',

  kindTitle: 'What kind of doctor do you need?',
  kindName: 'The care',
  pcd: 'A primary care doctor',
  specialist: 'A specialist',
  mentalHealthProfessional: 'Someone for my mental health',
  field: 'Which one?',
  kindMissing: 'Choose what kind of doctor you need.',
  placeNext: 'Next: where to look.',
  languageNext: 'Next: the language you would like to speak.',
  genderNext: 'Next: whether you would rather see a man or a woman.',
  hoursNext: 'Then one more question: when the office is open.',
  matchesNext: 'Next: the doctors who suit you.',

  placeTitle: 'Where should we look?',
  placeName: 'The place',
  pleaseSelect: 'How would you like to be seen?',
  physicalLocation: 'In an office',
  virtualOnlyProviders: 'By video',
  searchRadius: 'How far would you go?',

  languageTitle: 'Which language should the doctor speak?',
  languageName: 'The doctor',
  wishNote: 'A wish, not a must. Doctors who fit the rest stay on your list.',

  genderTitle: 'Would you rather see a man or a woman?',
  genderName: 'The doctor',
  man: 'A man',
  woman: 'A woman',

  hoursTitle: 'When should the office be open?',
  hoursName: 'The office',
  choicesFailed: 'The choices didn’t load. Try again, or go on without this wish.',

  bestTitle: 'Your [count] best matches',
  oneBestTitle: 'Your best match',
  allTitle: 'All matches',
  youAskedFor: 'You asked for:',
  editPreferences: 'Edit Your Preferences',
  startNewSearch: 'Start a new search',
  seeAllMatches: 'See All Matches',
  allNote: 'This list also has doctors who see you in their office only.',
  noneTitle: 'Nobody fits all of this',
  noneMessage: 'Look farther away, or for another kind of doctor.',
  noNetworkTitle: 'Your plan has no network of doctors',
  noNetworkMessage:
    'So there is nobody we could match you with. Support can tell you who your plan pays for.',

  fits: 'Fits',
  ofWishes: '[met] of [count]',
  wishes: 'wishes',
  notMet: 'Not what you wished for:',
  away: '[miles] miles away',
  speaks: 'Speaks [language]',
  speaksNo: 'Doesn’t speak [language]',
  otherHours: 'Other office hours',
};
