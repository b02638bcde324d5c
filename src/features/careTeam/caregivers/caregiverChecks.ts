import type { FormCheck } from '@/components/form/checkForm';
import { ValidationRules } from '@/components/form/ValidationRules';
import type { MyAccountTexts } from '@/texts/myAccount';
import { digitsOf, type Person } from '../share/person';

export interface Caregiver extends Person {
  /** Of the invitation. */
  emailLanguage: string;
}

/** How the member and the caregiver may know each other, as the back end names it. */
export const RELATIONS = [
  'Daughter',
  'Son',
  'sister',
  'Brother',
  'Spouse',
  'Friend',
  'Other',
  'Care Taker',
  'Healthcare Professional',
];

const FIELDS = ['firstName', 'lastName', 'email', 'phoneNum', 'relationship', 'emailLanguage'] as const;
const FIXED: readonly (keyof Caregiver)[] = ['email', 'phoneNum', 'emailLanguage'];
const DIGITS = 10;

/** Who is invited already keeps their address and number, and gets no invitation to read. */
export function caregiverChecks(texts: MyAccountTexts, isInvited: boolean): FormCheck<Caregiver>[] {
  const needed = FIELDS.filter(field => !isInvited || !FIXED.includes(field));
  const missing = needed.map(field => ({
    fails: (values: Caregiver) => !values[field].trim(),
    message: texts.fieldMissing,
    fields: [field],
  }));
  const reachable: FormCheck<Caregiver>[] = [
    {
      fails: ({ email }) => !ValidationRules.EMAIL.validateFormat(email),
      message: texts.emailInvalid,
      fields: ['email'],
    },
    {
      fails: ({ phoneNum }) => digitsOf(phoneNum).length !== DIGITS,
      message: texts.phoneInvalid,
      fields: ['phoneNum'],
    },
  ];
  return [
    {
      fails: values => needed.every(field => !values[field]),
      message: texts.allMissing,
      fields: ['firstName'],
    },
    ...missing,
    ...(isInvited ? [] : reachable),
  ];
}
