import type { FormCheck } from '@/components/form/checkForm';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useTexts } from '@/member/texts';
import type { Person } from './person';

/** The possible relationships between the member and the person, in the back end's words. */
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

/** The fields that can still be changed after the invitation. */
export const NAMES = { firstName: 'firstName', lastName: 'lastName' } as const;
export const INVITED = { ...NAMES, email: 'email', phoneNum: 'phone' } as const;

export function useInvitationChecks(): FormCheck<Person>[] {
  const { relationshipMissing } = useTexts('careTeam');
  const person = usePersonChecks<Person>(INVITED);
  const isUnknown = ({ relationship }: Person) => !relationship;
  return [...person, { fails: isUnknown, message: relationshipMissing, fields: ['relationship'] }];
}
