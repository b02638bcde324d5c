/*
 * Supplies the notices shown before a member leaves the app, one object for each destination. All
 * of them share the title and the two button labels, and differ in who owns the next page and what
 * can be done there. The body and the footer are left out where a destination has nothing to say
 * in them, so code that shows a notice must cope without them.
 */
import type { DisclaimerTexts } from '../../../src/texts/disclaimers';

/**
 * Spread first into each notice, so a notice can replace a label by naming the same key after the
 * spread. None does so now, and an edit here changes all seven.
 */
const buttons = { headerYesButton: 'Continue', headerNoButton: 'Stay here' };

/**
 * The line breaks in bodyDescriptionTwo separate three entries of a list, so each entry has to
 * stay free of breaks itself.
 */
export const prime: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne:
    'Your medicines are looked after by our pharmacy partner. The next page belongs to them.',
  bodyTitle: 'What you can do there',
  bodyDescriptionTwo: 'See what a medicine costs\nOrder a refill\nFind a pharmacy near you',
  FooterContent: 'Our partner has its own terms and its own privacy rules.',
};

export const ardevo: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne: 'Rewards and discounts are run by a partner. The next page belongs to them.',
  bodyTitle: 'What you can do there',
  bodyDescriptionTwo: 'See your points\nChoose a reward\nFind discounts for members',
  FooterContent: 'Our partner has its own terms and its own privacy rules.',
};

/**
 * Names no partner, so it can stand before any outside page.
 */
export const generic: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne:
    'The next page belongs to somebody else. It has its own terms and its own privacy rules.',
};

export const zerozuz: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne:
    'Your care center has a page of its own. It already knows you as one of its patients.',
};

export const amwell: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne: 'Specialists see you by video on our partner’s page.',
  FooterContent: 'Our partner has its own terms and its own privacy rules.',
};

export const mequilibrium: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne: 'meQuilibrium helps members to worry less. The next page belongs to them.',
  bodyTitle: 'What you can do there',
  bodyDescriptionTwo: 'Find out what wears you down\nDo short exercises\nSleep better',
  FooterContent: 'Our partner has its own terms and its own privacy rules.',
};

export const lucet: DisclaimerTexts = {
  ...buttons,
  headerTitle: 'You are leaving the app',
  headerDescriptionOne: 'Lucet finds help with mental health for our members. The next page belongs to them.',
  bodyTitle: 'What you can do there',
  bodyDescriptionTwo: 'Say what troubles you\nFind somebody who helps\nSchedule a first talk',
  FooterContent:
    'Our partner has its own terms and its own privacy rules. In a crisis, call 988 at any hour.',
};
