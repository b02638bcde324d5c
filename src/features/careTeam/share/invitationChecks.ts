import type { FormCheck } from '@/components/form/checkForm';
import type { CareTeamTexts } from '@/texts/careTeam';
import { digitsOf, type Person } from './person';

/** How the member and the person may know each other, as the back end names it. */
export const RELATIONS = [
  'spouse',
  'partner',
  'son',
  'daughter',
  'child',
  'parent',
  'brother',
  'sister',
  'friend',
  'other',
];

/** José, O’Brien, Anne-Marie: names as people write them. */
const NAME = /^\p{L}[\p{L}\p{M}\s'’.-]{1,31}$/u;
const EMAIL = /^\w+([.-]\w+)*@\w+([.-]\w+)*(\.\w{2,3})+$/;
/** With or without the area code; no code ends in 11. */
const PHONE =
  /^(1?([2-9]1[02-9]|[2-9][02-8]1|[2-9][02-8][02-9]))?([2-9]1[02-9]|[2-9][02-9]1|[2-9][02-9]{2})\d{4}$/;
const isPhone = (text: string) => PHONE.test(digitsOf(text));

export const nameChecks = (texts: CareTeamTexts): FormCheck<Person>[] => [
  { fails: ({ firstName }) => !NAME.test(firstName), message: texts.nameWrong, fields: ['firstName'] },
  { fails: ({ lastName }) => !NAME.test(lastName), message: texts.nameWrong, fields: ['lastName'] },
];

export const invitationChecks = (texts: CareTeamTexts): FormCheck<Person>[] => [
  ...nameChecks(texts),
  { fails: ({ email }) => !EMAIL.test(email), message: texts.emailWrong, fields: ['email'] },
  { fails: ({ phoneNum }) => !isPhone(phoneNum), message: texts.phoneWrong, fields: ['phoneNum'] },
  {
    fails: ({ relationship }) => !relationship,
    message: texts.relationshipMissing,
    fields: ['relationship'],
  },
];
