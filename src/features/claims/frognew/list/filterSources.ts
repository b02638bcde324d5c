import type { FilterSource } from '@/components/filter/choices';
import type { FilterTexts } from '@/texts/claims';
import type { FilterDisplayData } from '../../slice/filterDisplayData';
import type { SectionName } from './question';

/** The field that holds the value in the choices of each section. */
const VALUE_IN: Readonly<Record<SectionName, string>> = {
  appeals: 'appeals',
  members: 'members',
  planType: 'planType',
  providers: 'providerName',
  status: 'status',
};

/** The sections of the filter that have something to choose. */
export function filterSources(
  data: FilterDisplayData | null,
  sections: readonly SectionName[],
  words: FilterTexts,
): FilterSource[] {
  return sections.flatMap(key => {
    const choices: readonly object[] = data?.[key] ?? [];
    const values = choices.map(choice => String(Reflect.get(choice, VALUE_IN[key])));
    const options = values.map(value => ({ value, label: words[value.toLowerCase()] || value }));
    return options.length ? [{ key, title: words[key], options }] : [];
  });
}
