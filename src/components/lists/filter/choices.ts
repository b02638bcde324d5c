import type { DayRange } from '../../calendar/days';

/** What the member has chosen: values by section, the sort, and the days between which a row must lie. */
export interface FilterChoices {
  chosen: Readonly<Record<string, readonly string[]>>;
  sort?: string;
  direction?: 'asc' | 'desc';
  dates: DayRange;
}

export interface FilterSource {
  key: string;
  title: string;
  options: readonly { value: string; label: string; count?: number }[];
  face?: 'checks' | 'chips' | 'radios';
  first?: number;
}

export const noChoices: FilterChoices = { chosen: {}, dates: { from: '', to: '' } };

/** Turns one option on or off; among radios it takes the place of the other. */
export function pressed(choices: FilterChoices, { key, face }: FilterSource, value: string): FilterChoices {
  const now = choices.chosen[key] ?? [];
  const others = face === 'radios' ? [] : now.filter(other => other !== value);
  const next = now.includes(value) ? others : [...others, value];
  return { ...choices, chosen: { ...choices.chosen, [key]: next } };
}
