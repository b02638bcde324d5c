import type { RelationshipList } from '../../src/services/member/benefits';
import { households } from './claims/households';

/** Who is on a plan, and whether the family's sums are told beside those of each person. */
export function relationshipList(contract: string): RelationshipList {
  const people = households[contract]?.people ?? [];
  return {
    relationships: people.map((person, position) => ({
      ...person,
      relationship: ['SELF', 'SPOUSE'][position] ?? 'CHILD',
      personNo: String(position + 1).padStart(2, '0'),
    })),
    rules: { displayFamilyTab: people.length > 1, displayDEDIndv: true },
  };
}
