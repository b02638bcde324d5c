import type { FilterSource } from '@/components/lists/filter/choices';
import type { FilterTexts } from '@/texts/claims';
import type { FilterDisplayData } from '../calls/filterDisplayData';

interface Section {
  /** The field with a choice's value. */
  value: string;
  /** The field of the request for the chosen values. */
  field: string;
  /** The field in which the back end counts the records for each choice. */
  counts?: 'membersWithCount' | 'typesWithCount';
  face?: FilterSource['face'];
  /** How the older lists draw it. */
  older?: Pick<FilterSource, 'face' | 'first'>;
}

/** The criteria for filtering lists. */
const SECTIONS = {
  planYear: { value: 'year', field: 'planYear', face: 'chips' },
  appeals: { value: 'appeals', field: 'claimAppealed', older: { face: 'chips' } },
  members: { value: 'members', field: 'members', counts: 'membersWithCount', older: { first: Infinity } },
  planType: { value: 'planType', field: 'type', counts: 'typesWithCount', older: { first: Infinity } },
  providers: { value: 'providerName', field: 'providers', older: { first: 2 } },
  status: { value: 'status', field: 'status', older: { face: 'chips' } },
} satisfies Record<string, Section>;

export type SectionName = keyof typeof SECTIONS;

/** The chosen values of each section. */
export type Chosen = Readonly<Record<string, readonly string[]>>;

/** The chosen values, by the names of the request's fields. */
export const fieldsOf = (chosen: Chosen, sections: readonly SectionName[]) =>
  Object.fromEntries(sections.map(name => [SECTIONS[name].field, chosen[name] ?? []]));

interface OlderRules {
  isOlder?: boolean;
  /** How many people are visible at first; all by default. */
  firstPeople?: number;
}

/** The sections that have options to choose from. */
export function filterSources(
  data: FilterDisplayData | null,
  sections: readonly SectionName[],
  words: FilterTexts,
  { isOlder = false, firstPeople }: OlderRules = {},
): FilterSource[] {
  return sections.flatMap(key => {
    const { value: field, counts, face, older }: Section = SECTIONS[key];
    const choices: readonly object[] = data?.[key] ?? [];
    const options = choices.flatMap(choice => {
      const value = String(Reflect.get(choice, field) ?? '');
      if (!value) return [];
      const count = isOlder && counts ? data?.[counts]?.find(({ name }) => name === value)?.count : undefined;
      return { value, label: words[value.toLowerCase()] || value, count };
    });
    if (!options.length) return [];
    const first = key === 'members' && firstPeople ? { first: firstPeople } : {};
    return [{ key, title: words[key], options, face, ...(isOlder ? { ...older, ...first } : {}) }];
  });
}
