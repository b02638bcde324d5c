import type { FormCheck } from '@/components/form/checkForm';
import { isName } from '@/components/form/person/read';
import type { PaymentsTexts } from '@/texts/payments';

export interface CardForm {
  name: string;
  number: string;
  /** "MM/YY" */
  expiry: string;
  securityCode: string;
  isKept: boolean;
  /** Makes a saved card the preferred payment method. */
  isPreferred: boolean;
}

export interface BankForm {
  accountHolder: string;
  accountNumber: string;
  routingNumber: string;
  isKept: boolean;
  isPreferred: boolean;
}

/** Matches "9/29", "09 / 29" and "092029", because people and browsers use different formats. */
const EXPIRY = /^(0?[1-9]|1[0-2])[/.-]?(?:20)?(\d{2})$/;

/** Removes spaces and hyphens, which often come with copied numbers. */
const compact = (text: string) => text.replace(/[\s-]/g, '');

export function readExpiry(text: string): { month: string; year: string } | undefined {
  const [, month, year] = EXPIRY.exec(compact(text)) ?? [];
  return month && year ? { month: month.padStart(2, '0'), year } : undefined;
}

/** Formats a date as "MM/YY". Text that can't be read stays unchanged. */
export function tidyExpiry(text: string): string {
  const { month, year } = readExpiry(text) ?? {};
  return month ? `${month}/${year}` : text;
}

const twoDigits = (number: number) => String(number % 100).padStart(2, '0');

const isEmpty =
  <Values>(field: keyof Values) =>
  (values: Values) =>
    !values[field];

const breaks =
  <Values>(field: keyof Values, pattern: RegExp) =>
  (values: Values) =>
    !pattern.test(compact(String(values[field])));

const required = <Values>(texts: PaymentsTexts, ...fields: (keyof Values)[]): FormCheck<Values>[] =>
  fields.map(field => ({ fails: isEmpty(field), message: texts.fieldRequiredMessage, fields: [field] }));

interface Consent {
  /** If the method is needed for later payments, the member must agree to saving it. */
  asksConsent: boolean;
}

const consent = (texts: PaymentsTexts, { asksConsent }: Consent): FormCheck<{ isKept: boolean }>[] =>
  asksConsent ? [{ fails: ({ isKept }) => !isKept, message: texts.keepingRequired, fields: ['isKept'] }] : [];

/** For `form.check(cardChecks(…), { every: true })`. */
export function cardChecks(texts: PaymentsTexts, rules: Consent, now = new Date()): FormCheck<CardForm>[] {
  const [month, year] = [twoDigits(now.getMonth() + 1), twoDigits(now.getFullYear())];
  const expiryFails =
    (test: (expiry: { month: string; year: string }) => boolean) =>
    ({ expiry }: CardForm) => {
      const read = readExpiry(expiry);
      return read !== undefined && test(read);
    };
  return [
    ...required<CardForm>(texts, 'name', 'number', 'securityCode', 'expiry'),
    { fails: ({ name }) => !isName(name), message: texts.allowedCharacters, fields: ['name'] },
    { fails: breaks('number', /^\d{13,16}$/), message: texts.invalidCardNumber, fields: ['number'] },
    {
      fails: breaks('securityCode', /^\d{3,4}$/),
      message: texts.invalidSecurityCode,
      fields: ['securityCode'],
    },
    { fails: ({ expiry }) => !readExpiry(expiry), message: texts.invalidExpiry, fields: ['expiry'] },
    {
      fails: expiryFails(read => read.year === year && read.month < month),
      message: texts.expiredMonth,
      fields: ['expiry'],
    },
    { fails: expiryFails(read => read.year < year), message: texts.expiredYear, fields: ['expiry'] },
    ...consent(texts, rules),
  ];
}

export const bankChecks = (texts: PaymentsTexts, rules: Consent): FormCheck<BankForm>[] => [
  ...required<BankForm>(texts, 'accountNumber', 'accountHolder', 'routingNumber'),
  {
    fails: breaks('accountNumber', /^\d{4,17}$/),
    message: texts.characterLengthError,
    fields: ['accountNumber'],
  },
  {
    fails: ({ accountHolder }) => !isName(accountHolder),
    message: texts.allowedCharacters,
    fields: ['accountHolder'],
  },
  {
    fails: breaks('routingNumber', /^\d{9}$/),
    message: texts.nineCharactersLengthError,
    fields: ['routingNumber'],
  },
  ...consent(texts, rules),
];
