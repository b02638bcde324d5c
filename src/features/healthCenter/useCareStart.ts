import { namesApart } from '@/format/namesApart';
import { useAnswer } from '@/module/useAnswer';
import type { CareRelative } from '@/services/member/careLaunchpad';
import { careLaunchpad } from './state';

/** A relative with a name that distinguishes them from others on the plan. */
export type NamedRelative = CareRelative & { name: string };

const NOBODY: readonly CareRelative[] = [];

function nameAll(relatives: readonly CareRelative[]): NamedRelative[] {
  const people = relatives.filter(person => person?.firstName || person?.memberName);
  const names = namesApart(people.map(person => ({ ...person, lastName: person.memberName })));
  return people.map((person, place) => ({ ...person, name: names[place] ?? '' }));
}

type Section = 'Health & Wellness Section' | 'Mental Health Section' | 'Care Checklist Section';

/**
 * The data that all pages of the health center need first: the people on the plan, and which parts of a page the member
 * sees.
 */
export function useCareStart() {
  const { state, answer, retry } = useAnswer(
    careLaunchpad,
    careLaunchpad.calls.careLaunchInit,
    {},
    { takesHeld: true },
  );
  const { rulesData, relationshipData, guidelinessSectionData, healthStats } = answer?.data ?? {};
  return {
    state,
    retry,
    people: nameAll(relationshipData?.relationships ?? NOBODY),
    /** Recommendations for members with a condition. */
    guidelines: guidelinessSectionData ?? [],
    readings: healthStats ?? [],
    hasScheduler: rulesData?.displayLucetSSO === true,
    /** Whether the plan shows this part of a page. */
    shows: (section: Section, key: string) =>
      rulesData?.modules?.find(({ name }) => name === section)?.subModules?.find(rule => rule.key === key)
        ?.visible === true,
  };
}
