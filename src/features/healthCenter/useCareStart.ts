import { useAnswer } from '@/module/useAnswer';
import type { CareRelative } from '@/services/member/careLaunchpad';
import { careLaunchpad } from './state';

const NOBODY: readonly CareRelative[] = [];

type Section = 'Health & Wellness Section' | 'Mental Health Section' | 'Care Checklist Section';

/** What every page of the health center begins with: who is on the plan, and what of a page the member sees. */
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
    people: relationshipData?.relationships?.filter(person => person?.firstName) ?? NOBODY,
    /** For members with a condition. */
    guidelines: guidelinessSectionData ?? [],
    readings: healthStats ?? [],
    hasScheduler: rulesData?.displayLucetSSO === true,
    /** Whether the plan shows this part of a page. */
    shows: (section: Section, key: string) =>
      rulesData?.modules?.find(({ name }) => name === section)?.subModules?.find(rule => rule.key === key)
        ?.visible === true,
  };
}
