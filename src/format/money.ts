type Amount = string | number | null | undefined;

const digits = {
  always: { minimumFractionDigits: 2, maximumFractionDigits: 2 },
  never: { maximumFractionDigits: 0 },
};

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

/** Where phones write "0,5", their number pad has a comma alone: one that was just typed begins the cents. */
export const withPoint = (typed: string) =>
  (0.5).toLocaleString().includes(',') ? typed.replace(/,$/, '.') : typed;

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
  const figures = Math.abs(shown).toLocaleString('en-US', digits[isWhole ? 'never' : 'always']);
  return `${shown < 0 ? '-' : ''}${sign}${figures}`;
}
