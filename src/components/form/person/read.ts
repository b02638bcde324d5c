/** A name in any usual form: José, O’Brien, Anne-Marie, St. John. */
export const isName = (text: string) => /^(?=.*\p{L})[\p{L}\p{M}\p{Pd}\s'’‘`´.]+$/u.test(text);

/** False only for addresses that can't receive mail. */
export const isEmail = (text: string) =>
  /^[^\s@"(),:;<>[\]\\]+@([\p{L}\p{M}\d]+(-+[\p{L}\p{M}\d]+)*\.)+\p{L}[\p{L}\p{M}\d-]+$/u.test(text);

/** The number on a member ID card, which may be typed in groups. Without a digit, it is something else. */
export const readMemberId = (text: string) => (/\d/.test(text) ? text.replace(/\s/g, '') : undefined);

/**
 * The ten digits of a valid phone number, however it is written, with or without the country code 1.
 * Extensions and extra digits are refused: cutting them off could lead to a stranger's number.
 */
export function readPhone(text: string): string | undefined {
  if (/\p{L}/u.test(text)) return undefined;
  return /^(?:\+?1)?([2-9][0-8]\d[2-9]\d{6})$/.exec(text.replace(/[^\d+]/g, ''))?.[1];
}

/** The five digits of a ZIP code, without its extension. */
export const readZip = (text: string) => /^\s*(\d{5})(-?\d{4})?\s*$/.exec(text)?.[1];

/** How the months start in English and Spanish. */
const MONTHS = 'jan/ene feb mar apr/abr may jun jul aug/ago sep/set oct nov dec/dic'.split(' ');
const monthOf = (word: string) =>
  MONTHS.findIndex(names => names.split('/').includes(word.slice(0, 3).toLowerCase())) + 1;

/** Year, month and day, in the order that the text most likely means. */
function orderDate(text: string): (string | number)[] {
  const words = text.match(/\p{L}+/gu) ?? [];
  const numbers = text.replace(/^\s*(\d\d)(\d\d)(\d{4})\s*$/, '$1 $2 $3').match(/\d+/g) ?? [];
  const [first = '', second = '', third = ''] = numbers;
  if (words.length)
    return numbers.length === 2 ? [second, words.map(monthOf).find(Boolean) ?? '', first] : [];
  if (numbers.length !== 3) return [];
  if (first.length === 4) return [first, second, third];
  return Number(first) > MONTHS.length ? [third, second, first] : [third, first, second];
}

/** "27" means 2027, except for birthdays, which are in the past. */
function fullYear(year: string, isPast: boolean) {
  if (year.length !== 2) return year;
  const now = new Date();
  const century = Math.floor(now.getFullYear() / 100);
  return `${isPast && Number(year) > now.getFullYear() % 100 ? century - 1 : century}${year}`;
}

/** "MM/DD/YYYY" for dates such as 3/5/80, 1980-03-05 or 5 de marzo de 1980. */
export function readDay(text: string, { isPast = false } = {}): string | undefined {
  const [year, month, day] = orderDate(text).map(String);
  if (!year || !month || !day) return undefined;
  const [full, ...rest] = [fullYear(year, isPast), month.padStart(2, '0'), day.padStart(2, '0')];
  const date = new Date(`${[full, ...rest].join('-')}T00:00Z`);
  const isDay = full.length === 4 && date.getUTCDate() === Number(day);
  return isDay ? `${rest.join('/')}/${full}` : undefined;
}

export const readBirthday = (text: string) => readDay(text, { isPast: true });
