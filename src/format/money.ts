import { weakMapMemoize } from 'reselect';

type Amount = string | number | null | undefined;

const digits = {
  always: { minimumFractionDigits: 2, maximumFractionDigits: 2 },
  never: { maximumFractionDigits: 0 },
};

/** Takes long to make, and lists need the same one for each row. */
const writerOf = weakMapMemoize(
  (cents: keyof typeof digits) => new Intl.NumberFormat('en-US', digits[cents]),
);

interface MoneyOptions {
  /** `never` drops them without rounding; `ifAny` writes $1,500 but $35.50; `asReceived` leaves the amount alone. */
  cents?: 'always' | 'never' | 'ifAny' | 'asReceived';
  sign?: string;
  /** Stands in place of an amount that is missing or no number. */
  missing?: string;
}

/** The number in a text such as "$1,234.50". */
export function parseMoney(text: Amount): number | undefined {
  const plain = String(text ?? '').replace(/[$,\s]/g, '');
  const amount = Number(plain);
  return plain && Number.isFinite(amount) ? amount : undefined;
}

/** How people write amounts: "1250.5" and "1250,5"; "1,250.50"; "1.250,50". */
const WRITTEN = [
  /^(\d*)(?:[.,](\d{0,2}))?$/,
  /^([1-9]\d{0,2}(?:,\d{3})+)(?:\.(\d{0,2}))?$/,
  /^([1-9]\d{0,2}(?:\.\d{3})+),(\d{0,2})$/,
];

/**
 * The amount that somebody typed or pasted. A comma begins the cents as a point does; with three digits after it, it
 * groups them. Nothing where that leaves a doubt: "1.250" may mean one dollar or a thousand.
 */
export function readAmount(typed: string): number | undefined {
  const plain = typed.replace(/[$\s]/g, '');
  const [, whole = '', cents = ''] = WRITTEN.map(form => form.exec(plain)).find(Boolean) ?? [];
  return whole || cents ? Number(`${whole.replace(/\D/g, '')}.${cents}`) : undefined;
}

/** Half a cent counts as one; the last part makes up for what binary fractions lose of it. */
const inCents = (amount: number) => Math.sign(amount) * Math.round(Math.abs(amount) * 100 + 1e-6);

/** "$1,234.50", from a number or from a back end's text. */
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

/** A price or a limit: "$20", but "$35.50". What is billed and paid keeps its cents. */
export const formatPrice = (amount: Amount): string => formatMoney(amount, { cents: 'ifAny' });
