import { useSelector } from 'react-redux';
import { namesApart } from '@/format/namesApart';
import { type Named, placeAmong, shortName } from '@/format/people';
import { getSubscriberStatus } from '@/member/plan/memberFlags';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import type { Relationship, RelationshipList } from '@/services/member/benefits';

export interface CoveredPerson {
  /** The name to show. */
  value: string;
  /** Left out for the family as a whole. */
  personNumber?: string;
}

const namedIn = (people: readonly Relationship[]): CoveredPerson[] =>
  namesApart(people).map((value, place) => ({ value, personNumber: people[place]?.personNo }));

interface Viewer {
  /** What the family as a whole is called. */
  family: string;
  /** Only whom the contract belongs to sees the sums of everybody on it. */
  isSubscriber: boolean;
  /** From how many people on it. */
  familyFrom?: number;
}

/** Whose amounts the plan tells apart: first the family's, where it has any. Nobody when it only has sums for all. */
export function peopleIn(
  list: RelationshipList | null | undefined,
  { family, isSubscriber, familyFrom = 2 }: Viewer,
): CoveredPerson[] {
  const { displayFamilyTab, displayDEDIndv } = list?.rules ?? {};
  const people = namedIn(list?.relationships ?? []);
  // A plan without limits for each person has only those of the family to show.
  const fewest = displayDEDIndv ? familyFrom : 2;
  if (displayFamilyTab && isSubscriber && people.length >= fewest) return [{ value: family }, ...people];
  return displayFamilyTab || displayDEDIndv ? people : [];
}

/**
 * Whom the app belongs to: the person whom it knows, else the first adult on the plan's list, and where there is no list
 * the plan's first person.
 */
export function memberIn(list: RelationshipList | null | undefined, self?: Named): CoveredPerson {
  const people = list?.relationships ?? [];
  const member =
    people[placeAmong(people, self)] ??
    people.find(({ relationship }) => ['SELF', 'SPOUSE'].includes(relationship));
  return { value: shortName(member), personNumber: member?.personNo || '01' };
}

/** The member themselves, on the list of everybody whom the plan covers. */
export const useMember = (list: RelationshipList | null | undefined) =>
  memberIn(list, useSelector(getMemberInfo));

/**
 * Whose amounts the page shows, of all whom the plan lists. The member comes back to the same person. Left out, the list
 * is still on its way; null, there is none.
 */
export function usePerson(list: RelationshipList | null | undefined, familyFrom?: number) {
  const { family } = useTexts('deductibles');
  const isSubscriber = useSelector(getSubscriberStatus);
  const people = peopleIn(list, { family, isSubscriber, familyFrom });
  const member = useMember(list);
  const [chosen, choose] = useKeptState<number | undefined>('person', undefined);
  const own = people.findIndex(({ personNumber }) => !personNumber || personNumber === member.personNumber);
  const position = chosen ?? Math.max(own, 0);
  const person = people[position];
  return {
    people,
    position,
    choose,
    /** Nobody while the people on the plan are on their way. */
    person: person ?? (list === undefined ? undefined : member),
    /** Left out when the plan tells nobody apart. */
    isFamily: person && !person.personNumber,
  };
}
