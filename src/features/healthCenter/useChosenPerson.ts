import { useSelector } from 'react-redux';
import { placeAmong } from '@/format/people';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useKeptState } from '@/navigation/useModule';
import type { CareRelative } from '@/services/member/careLaunchpad';

/**
 * The position of the person that a page is about. Initially this is the member, who isn't always the first on the
 * plan.
 */
export function useChosenPerson(name: string, people: readonly CareRelative[]) {
  const self = useSelector(getMemberInfo);
  const [chosen, choose] = useKeptState<number | undefined>(name, undefined);
  const own = placeAmong(people, self);
  return [chosen ?? Math.max(0, own), choose] as const;
}
