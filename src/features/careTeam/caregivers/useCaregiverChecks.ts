import type { FormCheck } from '@/components/form/checkForm';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useTexts } from '@/member/texts';
import type { Person } from '../share/person';
import { INVITED, NAMES } from '../share/useInvitationChecks';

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

/** Who is invited already keeps their address and number, and gets no invitation to read. */
export function useCaregiverChecks(isInvited: boolean): FormCheck<Caregiver>[] {
  const { allMissing, fieldMissing } = useTexts('myAccount');
  const kinds = isInvited ? NAMES : INVITED;
  const choices = isInvited ? (['relationship'] as const) : (['relationship', 'emailLanguage'] as const);
  const needed = [...(Object.keys(kinds) as (keyof typeof kinds)[]), ...choices];
  const person = usePersonChecks<Caregiver>(kinds);
  return [
    { fails: values => needed.every(field => !values[field]), message: allMissing, fields: ['firstName'] },
    ...person,
    ...choices.map(field => ({
      fails: (values: Caregiver) => !values[field],
      message: fieldMissing,
      fields: [field],
    })),
  ];
}
