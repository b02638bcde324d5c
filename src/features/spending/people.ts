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
  /** Omitted for the whole family. */
  personNumber?: string;
}

const namedIn = (people: readonly Relationship[]): CoveredPerson[] =>
  namesApart(people).map((value, place) => ({ value, personNumber: people[place]?.personNo }));

interface Viewer {
  /** The text for the whole family. */
  family: string;
  /** Only the subscriber can see the totals for everybody on the contract. */
  isSubscriber: boolean;
  /** The minimum number of people for showing the family's totals. */
  familyFrom?: number;
}

/**
 * The people whose amounts can be shown separately, starting with the whole family if it has totals. Empty if the plan
 * only has totals for everybody.
 */
export function peopleIn(
  list: RelationshipList | null | undefined,
  { family, isSubscriber, familyFrom = 2 }: Viewer,
): CoveredPerson[] {
  const { displayFamilyTab, displayDEDIndv } = list?.rules ?? {};
  const people = namedIn(list?.relationships ?? []);
  // If the plan has no limits per person, only those of the family can be shown.
  const fewest = displayDEDIndv ? familyFrom : 2;
  if (displayFamilyTab && isSubscriber && people.length >= fewest) return [{ value: family }, ...people];
  return displayFamilyTab || displayDEDIndv ? people : [];
}

interface Reader {
  /** The signed-in person. */
  self?: Named;
  isSubscriber?: boolean;
}

/**
 * The member in the plan's list: the signed-in person, or else the first adult. Without a list, only the subscriber is
 * known: they are the plan's first person.
 */
export function memberIn(
  list: RelationshipList | null | undefined,
  { self, isSubscriber }: Reader,
): CoveredPerson | undefined {
  const people = list?.relationships ?? [];
  if (!people.length && !isSubscriber) return undefined;
  const member =
    people[placeAmong(people, self)] ??
    people.find(({ relationship }) => ['SELF', 'SPOUSE'].includes(relationship));
  return { value: shortName(member), personNumber: member?.personNo || '01' };
}

/** The member in the list of people on the plan. */
export const useMember = (list: RelationshipList | null | undefined) =>
  memberIn(list, { self: useSelector(getMemberInfo), isSubscriber: useSelector(getSubscriberStatus) });

/**
 * The person whose amounts are shown, which is kept when the member returns. `list` is undefined while loading, and
 * null if there is none.
 */
export function usePerson(list: RelationshipList | null | undefined, familyFrom?: number) {
  const { family } = useTexts('deductibles');
  const isSubscriber = useSelector(getSubscriberStatus);
  const people = peopleIn(list, { family, isSubscriber, familyFrom });
  const member = useMember(list);
  const [chosen, choose] = useKeptState<number | undefined>('person', undefined);
  const own = people.findIndex(({ personNumber }) => !personNumber || personNumber === member?.personNumber);
  const position = chosen ?? Math.max(own, 0);
  const person = people[position];
  return {
    people,
    position,
    choose,
    /** Undefined while the list of people is loading, and if nobody knows which of them the member is. */
    person: person ?? (list === undefined ? undefined : member),
    /** Undefined if the plan doesn't distinguish between people. */
    isFamily: person && !person.personNumber,
  };
}
