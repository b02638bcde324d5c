import type { DayRange } from '../../calendar/days';

/** The member's choices: values by section, the sort, and the range of dates. */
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
  /** The value that applies unless the member chooses another. */
  standard?: string;
}

export const noChoices: FilterChoices = { chosen: {}, dates: { from: '', to: '' } };

/** Whether the list is filtered, not only sorted. */
export const hasChoices = ({ chosen, dates }: FilterChoices) =>
  Boolean(dates.from || dates.to || Object.values(chosen).some(values => values.length));

/** Switches one option on or off. Among radios, it replaces the other one. */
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
