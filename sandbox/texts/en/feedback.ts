/*
 * Words two kinds of report, one about wrong details of a provider and one about a problem in the
 * app, together with the picture that can go along and the outcome of sending. The nurse line's
 * number is the one value taken from a shared table.
 */
import type { FeedbackTexts } from '../../../src/texts/feedback';
import { phones } from '../../../src/texts/phones';

/**
 * notSent and maybeSent must not be swapped. The first says that the report failed; the second is
 * for when no answer came and the report may have arrived. It promises that a second try files
 * nothing twice, so sending has to recognize a repeated report. anyProvider replaces providerTitle
 * where there is no name to put in.
 */
export const feedback: FeedbackTexts = {
  header: 'Tell us',
  providerTitle: 'What is wrong about [name]?',
  anyProvider: 'What is wrong here?',
  wrongDetails: 'Something in the details is wrong',
  providerDetails: 'Provider details:',
  addressWrong: 'Address',
  phoneWrong: 'Phone number',
  specialtyWrong: 'Specialty',
  nameWrong: 'Name',
  hoursWrong: 'Office hours',
  notThere: 'They don’t work there any more',
  notInNetwork: 'They don’t take my plan',
  noNewPatients: 'They don’t take new patients',
  otherwise: 'Something else, no answer needed',
  choose: 'Choose what is wrong.',
  chooseDetails: 'Choose at least one.',

  problemTitle: 'What went wrong?',
  radioOption1: 'A page doesn’t work',
  radioOption2: 'A fact is wrong',
  radioOption3: 'I can’t find something',
  radioOption4: 'Something else',
  whatElse: 'What is it?',
  whatElseMissing: 'Write a word or two.',

  pictureTitle: 'Send a picture of the page?',
  pictureNote:
    'It helps us to see what you saw. It may show details about your health and your plan; only we get it.',
  pictureName: 'The page that you came from',
  usePicture: 'Use this picture',
  noPicture: 'Send no picture',
  pictureGoesToo: 'The picture of the page goes with it.',

  emergency: `In an emergency call 911. For a question about your health, a nurse answers day and night: ${phones.nurseLine.number}.`,
  inYourWords: 'In your words (optional)',
  answerComes: 'The answer comes to your messages.',
  send: 'Send report',
  notSent: 'Your report wasn’t sent. Everything you wrote is still here. Please try again.',
  maybeSent: 'No answer came. Try again: your report is filed only once.',
  sentTitle: 'Thank you for telling us',
  sent: 'Your report has arrived. We look after it.',
  sentNumber: 'Its number is [number].',
  toMessages: 'Go to my messages',
  done: 'Done',
};
