/*
 * Builds the removable chips for a list's filters by matching the chosen values against each
 * section's options, then adding the dates.
 */
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { type FilterChoices, type FilterSource, noChoices, pressed } from './choices';
import { useFilterWords } from './useFilterWords';

/**
 * The active choices as `Chips`, each with the choices that remain without it: `<Chips
 * items={useFilterChips(choices, sections)} onClose={({ rest }) => apply(rest)} />`.
 */
export function useFilterChips(choices: FilterChoices, sections: readonly FilterSource[]) {
  const words = useFilterWords();
  const language = useLanguage();
  // Chips follow the order of sections and options, not the order of choosing. A chosen value
  // without a matching option gets no chip.
  const chips = sections.flatMap(section =>
    section.options
      .filter(({ value }) => choices.chosen[section.key]?.includes(value))
      .map(({ value, label }) => ({ label, rest: pressed(choices, section, value) })),
  );
  const from = formatDate(choices.dates.from, 'medium', { language });
  const to = formatDate(choices.dates.to, 'medium', { language });
  if (!from && !to) return chips;
  // Both dates share one chip, so removing it resets the two together.
  return [...chips, { label: words.between(from, to), rest: { ...choices, dates: noChoices.dates } }];
}
