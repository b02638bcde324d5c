/*
 * Builds the filter sections for two health lists: wallet payments and tracker tasks. Both hooks
 * take translated titles and turn plain values or name tables into options with a `value` and a
 * `label`. The value stays the same in both languages, while the label is what changes.
 */
import { inStartCase } from '@/format/inStartCase';
import { useTranslated } from '@/member/useLanguage';
import type { FilterSource } from './choices';
import type { TimeSpan } from './timeSpans';

const english = {
  time: 'Time',
  spans: {
    allAvailable: 'All Available',
    previousYear: 'Previous Year',
    currentYear: 'Current Year',
    thisMonth: 'This Month',
    last12Months: 'Last 12 Months',
  } satisfies Record<TimeSpan, string>,
  sorts: { date: 'Date', amount: 'Amount', merchant: 'Merchant', rewardsType: 'Type of reward' },
  category: 'Category',
  condition: 'Condition',
  everyCondition: 'All',
  status: 'Status',
  statuses: { available: 'Available', completed: 'Completed' },
};

const spanish: typeof english = {
  time: 'Periodo',
  spans: {
    allAvailable: 'Todo lo disponible',
    previousYear: 'Año anterior',
    currentYear: 'Año actual',
    thisMonth: 'Este mes',
    last12Months: 'Últimos 12 meses',
  },
  sorts: { date: 'Fecha', amount: 'Monto', merchant: 'Comercio', rewardsType: 'Tipo de recompensa' },
  category: 'Categoría',
  condition: 'Padecimiento',
  everyCondition: 'Todos',
  status: 'Estado',
  statuses: { available: 'Disponible', completed: 'Completado' },
};

/**
 * The keys become the values and the texts become the labels, in the order they are written above:
 * `{ available: 'Available' }` gives `{ value: 'available', label: 'Available' }`. Reordering a
 * table therefore reorders its options.
 */
const named = (names: Readonly<Record<string, string>>) =>
  Object.entries(names).map(([value, label]) => ({ value, label }));

const asTheyAre = (values: readonly string[]) => values.map(value => ({ value, label: value }));

interface Wallet {
  merchants: readonly string[];
  rewardsTypes: readonly string[];
  /** How many merchants are visible at first, besides the first one. */
  more: number;
}

/** The filters and sorts for payments from a health wallet. Start with `{ sort: 'date' }`. */
export function useWalletFilter({ merchants, rewardsTypes, more }: Wallet) {
  const { time, spans, sorts } = useTranslated(english, spanish);
  // With `more` at 4, five merchants are visible at first. `Infinity` holds back no type of
  // reward.
  const sections: FilterSource[] = [
    { key: 'time', title: time, options: named(spans), face: 'radios', standard: 'allAvailable' },
    { key: 'merchant', title: sorts.merchant, options: asTheyAre(merchants), first: 1 + more },
    { key: 'rewardsType', title: sorts.rewardsType, options: asTheyAre(rewardsTypes), first: Infinity },
  ];
  // The sort values are the keys of `sorts`, so `date` here has to match the starting sort.
  return { sections, sortChoices: named(sorts) };
}

interface Tracker {
  categories: readonly string[];
  conditions?: readonly string[];
  /** How many categories are visible at first. */
  first: number;
  /** The name that members know for a category or condition, if there is one. */
  nameOf?: (value: string) => string;
}

/** The filters for the tasks of a health tracker. */
export function useTrackerFilter({ categories, conditions = [], first, nameOf }: Tracker): FilterSource[] {
  const words = useTranslated(english, spanish);
  // `||` rather than `??`, so that an empty name also falls back to the value itself, lowercased
  // and then put in start case.
  const options = (values: readonly string[]) =>
    values.map(value => ({ value, label: nameOf?.(value) || inStartCase(value.toLowerCase()) }));
  // This one value is both the first condition on offer and the section's standard, so the two
  // can't drift apart.
  const every = { value: 'All', label: words.everyCondition };
  const sections: FilterSource[] = [
    { key: 'categories', title: words.category, options: options(categories), first },
    {
      key: 'conditions',
      title: words.condition,
      options: conditions.length ? [every, ...options(conditions)] : [],
      standard: every.value,
    },
    { key: 'status', title: words.status, options: named(words.statuses) },
  ];
  // Drops sections that have nothing to choose. That is why "All" is added only beside real
  // conditions: alone, it would keep an empty section on show.
  return sections.filter(section => section.options.length);
}
