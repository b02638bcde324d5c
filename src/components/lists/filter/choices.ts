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
  /** Holds where the member has chosen nothing else. */
  standard?: string;
}

export const noChoices: FilterChoices = { chosen: {}, dates: { from: '', to: '' } };

/** Turns one option on or off; among radios it takes the place of the other. */
export function pressed(choices: FilterChoices, section: FilterSource, value: string): FilterChoices {
  const { key, face, standard } = section;
  const now = choices.chosen[key] ?? [];
  const others = face === 'radios' ? [] : now.filter(other => other !== value);
  const next = now.includes(value) || value === standard ? others : [...others, value];
  return { ...choices, chosen: { ...choices.chosen, [key]: next } };
}

export function isChosen({ chosen }: FilterChoices, { key, standard }: FilterSource, value: string): boolean {
  const values = chosen[key] ?? [];
  return values.length ? values.includes(value) : value === standard;
}
