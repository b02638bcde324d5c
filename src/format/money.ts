import { weakMapMemoize } from 'reselect';

type Amount = string | number | null | undefined;

const digits = {
  always: { minimumFractionDigits: 2, maximumFractionDigits: 2 },
  never: { maximumFractionDigits: 0 },
};

/** Cached, because creating a format is slow, and lists use the same one in each row. */
const writerOf = weakMapMemoize(
  (cents: keyof typeof digits) => new Intl.NumberFormat('en-US', digits[cents]),
);

interface MoneyOptions {
  /** `never` cuts cents off; `ifAny` gives $1,500 but $35.50; `asReceived` keeps the amount as it is. */
  cents?: 'always' | 'never' | 'ifAny' | 'asReceived';
  sign?: string;
  /** Replaces an amount that is missing or not a number. */
  missing?: string;
}

/** The number in a text such as "$1,234.50". */
export function parseMoney(text: Amount): number | undefined {
  const plain = String(text ?? '').replace(/[$,\s]/g, '');
  const amount = Number(plain);
  return plain && Number.isFinite(amount) ? amount : undefined;
}

/** The ways in which people write amounts: "1250.5" and "1250,5"; "1,250.50"; "1.250,50". */
const WRITTEN = [
  /^(\d*)(?:[.,](\d{0,2}))?$/,
  /^([1-9]\d{0,2}(?:,\d{3})+)(?:\.(\d{0,2}))?$/,
  /^([1-9]\d{0,2}(?:\.\d{3})+),(\d{0,2})$/,
];

/**
 * The amount that somebody has typed or pasted. Both a comma and a point may start the cents, or separate
 * groups of three digits. Undefined if that is ambiguous: "1.250" may mean one dollar or a thousand.
 */
export function readAmount(typed: string): number | undefined {
  const plain = typed.replace(/[$\s]/g, '');
  const [, whole = '', cents = ''] = WRITTEN.map(form => form.exec(plain)).find(Boolean) ?? [];
  return whole || cents ? Number(`${whole.replace(/\D/g, '')}.${cents}`) : undefined;
}

/** Rounds half a cent up. The small addition compensates for errors of binary fractions. */
const inCents = (amount: number) => Math.sign(amount) * Math.round(Math.abs(amount) * 100 + 1e-6);

/** "$1,234.50", from a number or a back end's text. */
export function formatMoney(amount: Amount, options: MoneyOptions = {}): string {
  const { cents = 'always', sign = '$', missing = '' } = options;
  const value = parseMoney(amount);
  if (value === undefined) return missing;
  if (cents === 'asReceived') return `${sign}${String(amount).replace('$', '')}`;
  const rounded = inCents(value) / 100;
  const isWhole = cents === 'never' || (cents === 'ifAny' && Number.isInteger(rounded));
  const shown = isWhole ? Math.trunc(rounded) : rounded;
  const figures = writerOf(isWhole ? 'never' : 'always').format(Math.abs(shown));
  return `${shown < 0 ? '-' : ''}${sign}${figures}`;
}

/** For prices and limits: "$20", but "$35.50". Bills and payments always show cents. */
export const formatPrice = (amount: Amount): string => formatMoney(amount, { cents: 'ifAny' });
