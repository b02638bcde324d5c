/*
 * Words the path for inviting, changing or removing a caregiver, from the list of helpers through
 * three steps, person, access and terms, to the closing message. Bracketed [name], [names] and
 * [date] are left for the display to replace. Viewing and editing are worded in pairs, for the
 * choice itself, for what will be possible and for what each allows.
 */
import type { CaregiverTexts } from '../../../src/texts/caregivers';

/**
 * lastDayMissing quotes the label in untilEnded, and invitedText quotes caregiverSubHeader, so a
 * renamed label has to be changed in both places. seesPlan applies to either kind of access;
 * changesNothing and changesPlan then tell the two apart. enoughEditors states the limit of two in
 * words: with Ana and Ben for [names] it ends: and Ana and Ben already do. The keys of languages
 * are codes, and only their values are meant to be read.
 */
export const caregivers: CaregiverTexts = {
  myAccountHeader: 'My account',
  caregiverSubHeader: 'Caregivers',
  caregiverLandingDescription:
    'People who help you with your plan. You decide what they may do, and you can end it at any time.',
  noCaregivers: 'Nobody helps you with your plan yet.',
  invitationSent: 'The invitation is on its way to [name].',
  caregiverRemoved:
    '[name] can no longer see your plan or help with it. Adults who are on the plan themselves still see all of its claims.',
  defaultErrorMessage: 'That didn’t work, and nothing was changed. Please try again.',
  ImpNote: 'Please note',

  addCaregiver: 'Invite a caregiver',
  changeCaregiver: 'Change or remove',
  personStep: 'Person',
  personTitle: 'Who is going to help you?',
  changeTitle: 'About [name]',
  allMissing: 'All fields are required',
  fieldMissing: 'This is needed.',
  preferredLanguage: 'Language of the invitation',
  languages: { ENGLISH: 'English', SPANISH: 'Spanish' },
  delete: 'Remove this caregiver',

  accessStep: 'Access',
  accessTitle: 'What may [name] do?',
  accessNote: 'You can change your mind at any time.',
  accessMissing: 'Choose what [name] may do.',
  caregiverAccessRadioHeader1: 'View',
  caregiverAccessRadioSubHeader1: 'Can only look.',
  caregiverAccessRadioHeader2: 'Edit',
  caregiverAccessRadioSubHeader2: 'Can look and act for you.',
  willLook: 'Will be able to look.',
  willAct: 'Will be able to look and act for you.',
  seesPlan:
    'In any case, they see all your plans, with claims, doctors, payments, savings, rewards, legal documents and connected apps, and how and in what language we reach you. Also the claims and doctors of your children under 18, but of no other adult.',
  changesNothing:
    'Can’t change your doctor or pay with your cards, nor see what you told us about yourself and your children',
  changesPlan:
    'Can change your doctor, pay with your cards and change autopay, and sees your medicines and what you told us about yourself and your children',
  enoughEditors: 'At most two people can act for you, and [names] already do.',
  howLong: 'How long',
  untilEnded: 'Until I end it',
  untilDay: 'Until a day that I choose',
  lastDay: 'Last day',
  accessUntil: 'Until [date].',
  accessEnded: 'Ended on [date]',
  lastDayMissing: 'Choose the last day, or “Until I end it”.',
  toTerms: 'Continue to the terms',

  termsStep: 'Terms',

  invitedTitle: '[name] is invited',
  invitedText:
    'We sent an email. Give [name] your member ID, too: it’s needed to accept. Until then, [name] can’t see your plan. You will find the answer under “Caregivers”.',
  changedTitle: 'Your changes are saved',
  changedText: 'They apply to [name] from now on.',
  done: 'Done',
};
