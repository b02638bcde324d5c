import type { FormCheck } from '@/components/form/checkForm';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useTexts } from '@/member/texts';
import type { Person } from '../share/person';
import { INVITED, NAMES } from '../share/useInvitationChecks';

export interface Caregiver extends Person {
  /** The language of the invitation. */
  emailLanguage: string;
}

/** The possible relationships between caregiver and member, in the back end's words. */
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

/** People who have already been invited keep their address and number, and need no language for the invitation. */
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
