import type { FilterSource } from '@/components/filter/choices';
import type { FilterTexts } from '@/texts/claims';
import type { FilterDisplayData } from '../slice/filterDisplayData';

/** What lists are filtered by: the field that holds the value of a choice, and the one that asks for it. */
const SECTIONS = {
  planYear: { value: 'year', field: 'planYear' },
  appeals: { value: 'appeals', field: 'claimAppealed' },
  members: { value: 'members', field: 'members' },
  planType: { value: 'planType', field: 'type' },
  providers: { value: 'providerName', field: 'providers' },
  status: { value: 'status', field: 'status' },
} as const;

export type SectionName = keyof typeof SECTIONS;

/** Chosen values by section. */
export type Chosen = Readonly<Record<string, readonly string[]>>;

/** The chosen values under the names by which the back end takes them. */
export const fieldsOf = (chosen: Chosen, sections: readonly SectionName[]) =>
  Object.fromEntries(sections.map(name => [SECTIONS[name].field, chosen[name] ?? []]));

export const valueIn = (section: SectionName, choice: object) =>
  String(Reflect.get(choice, SECTIONS[section].value));

/** The sections that have something to choose. */
export function filterSources(
  data: FilterDisplayData | null,
  sections: readonly SectionName[],
  words: FilterTexts,
): FilterSource[] {
  return sections.flatMap(key => {
    const choices: readonly object[] = data?.[key] ?? [];
    const values = choices.map(choice => valueIn(key, choice));
    const options = values.map(value => ({ value, label: words[value.toLowerCase()] || value }));
    return options.length ? [{ key, title: words[key], options }] : [];
  });
}
