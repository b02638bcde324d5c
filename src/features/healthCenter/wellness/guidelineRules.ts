import { differenceInYears } from 'date-fns/differenceInYears';
import { parseISO } from 'date-fns/parseISO';
import type { Guideline } from '@/texts/careWellness';

/** In whole years, or undefined if the birthday is unknown. A date without a time is in the member's own time zone. */
export function formatAge(birthDate: string | null | undefined, today = new Date()) {
  const age = differenceInYears(today, parseISO(birthDate ?? ''));
  return Number.isNaN(age) ? undefined : age;
}

/** The recommendations for this age and sex. If the age is unknown, only those for all ages. */
export const guidelinesFor = (rows: readonly Guideline[], age: number | undefined, isMale: boolean) =>
  rows.filter(({ from, to, sex }) => {
    if (sex && (sex === 'Male') !== isMale) return false;
    if (age === undefined) return from === undefined && to === undefined;
    return age >= (from ?? 0) && age <= (to ?? Infinity);
  });

/** Phrases between the title and the list of points. */
const LEAD_INS = [
  'Ask them about:',
  'Pregúntele sobre:',
  'Recommended screenings include:',
  'Las pruebas recomendadas incluyen:',
].map(phrase => new RegExp(`^(.*\\S)\\s*(${phrase})\\s*$`, 'is'));

/** Splits a text such as "Visit. Ask them about: • Sleep • Food" into its parts. */
export function parseDescriptionText(text: unknown) {
  const [first = '', ...others] = typeof text === 'string' ? text.split(/[•·]/).map(part => part.trim()) : [];
  const lead = others.length ? LEAD_INS.map(pattern => pattern.exec(first)).find(Boolean) : undefined;
  return {
    title: lead?.[1] ?? first,
    separator: lead?.[2] ?? '',
    bulletPoints: others.filter(Boolean),
  };
}
