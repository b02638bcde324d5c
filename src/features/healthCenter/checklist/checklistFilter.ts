import type { FilterChoices } from '@/components/lists/filter/choices';
import { useTrackerFilter } from '@/components/lists/filter/useHealthFilters';
import { inStartCase } from '@/format/inStartCase';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { TaskQuery } from '@/services/member/careLaunchpad';
import { textByKey } from '@/texts/textByKey';
import { careLaunchpad } from '../state';

export const queryOf = ({ chosen }: FilterChoices): TaskQuery => ({
  selectedCategories: chosen.categories ?? [],
  selectedConditions: chosen.conditions ?? [],
  selectedStatus: chosen.status ?? [],
});

/** The checklist's filters. If the plan's categories can't be loaded, members can still filter by open tasks. */
export function useChecklistFilter() {
  const words = useTexts('dashboard');
  const { answer } = useAnswer(careLaunchpad, careLaunchpad.calls.getCareLaunchFilter, {});
  const { categories, conditions } = answer?.data ?? {};
  return useTrackerFilter({
    categories: categories ?? [],
    conditions: conditions ?? [],
    first: Infinity,
    nameOf: value => textByKey(words, value) || inStartCase(value),
  });
}
