import { differenceInYears } from 'date-fns/differenceInYears';
import { parseISO } from 'date-fns/parseISO';
import type { Guideline } from '@/texts/careWellness';

/** In whole years; undefined for a birthday that nobody has told. A date without a time is a day of the member's own. */
export function formatAge(birthDate: string | null | undefined, today = new Date()) {
  const age = differenceInYears(today, parseISO(birthDate ?? ''));
  return Number.isNaN(age) ? undefined : age;
}

/** What somebody of this age and sex should have done. Of unknown age, only what is for everybody. */
export const guidelinesFor = (rows: readonly Guideline[], age: number | undefined, isMale: boolean) =>
  rows.filter(({ from, to, sex }) => {
    if (sex && (sex === 'Male') !== isMale) return false;
    if (age === undefined) return from === undefined && to === undefined;
    return age >= (from ?? 0) && age <= (to ?? Infinity);
  });

/** They stand between the title and the points. */
const LEAD_INS = [
  'Ask them about:',
  'Pregúntele sobre:',
  'Recommended screenings include:',
  'Las pruebas recomendadas incluyen:',
].map(phrase => new RegExp(`^(.*\\S)\\s*(${phrase})\\s*$`, 'is'));

/** "Visit. Ask them about: • Sleep • Food" in its pieces. */
export function parseDescriptionText(text: unknown) {
  const [first = '', ...others] = typeof text === 'string' ? text.split(/[•·]/).map(part => part.trim()) : [];
  const lead = others.length ? LEAD_INS.map(pattern => pattern.exec(first)).find(Boolean) : undefined;
  return {
    title: lead?.[1] ?? first,
    separator: lead?.[2] ?? '',
    bulletPoints: others.filter(Boolean),
  };
}
