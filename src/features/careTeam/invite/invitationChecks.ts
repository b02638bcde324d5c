import type { FormCheck } from '@/components/form/checkForm';
import { ValidationRules } from '@/components/form/ValidationRules';
import type { CareTeamTexts } from '@/texts/careTeam';

export interface Invitation {
  firstName: string;
  lastName: string;
  email: string;
  phoneNum: string;
  relationship: string;
}

export const NOTHING: Invitation = { firstName: '', lastName: '', email: '', phoneNum: '', relationship: '' };

/** José, O’Brien, Anne-Marie: names as people write them. */
const NAME = /^\p{L}[\p{L}\p{M}\s'’.-]{1,31}$/u;
const EMAIL = /^\w+([.-]\w+)*@\w+([.-]\w+)*(\.\w{2,3})+$/;
const isPhone = (text: string) => ValidationRules.PHONE.rules.every(({ validation }) => validation(text));

export const invitationChecks = (texts: CareTeamTexts): FormCheck<Invitation>[] => [
  { fails: ({ firstName }) => !NAME.test(firstName), message: texts.nameWrong, fields: ['firstName'] },
  { fails: ({ lastName }) => !NAME.test(lastName), message: texts.nameWrong, fields: ['lastName'] },
  { fails: ({ email }) => !EMAIL.test(email), message: texts.emailWrong, fields: ['email'] },
  { fails: ({ phoneNum }) => !isPhone(phoneNum), message: texts.phoneWrong, fields: ['phoneNum'] },
  {
    fails: ({ relationship }) => !relationship,
    message: texts.relationshipMissing,
    fields: ['relationship'],
  },
];
