/*
 * Holds the rules for each kind of form field, with their texts in English and Spanish, and judges
 * values by them. `rule` brings patterns and functions into one shape, `rules` groups them by
 * type, and `validateTypeRules` returns the required ones that a value breaks. The export also
 * exposes each group, so a checklist can show met and optional rules as well.
 */
import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { startOfToday } from 'date-fns/startOfToday';
import { subYears } from 'date-fns/subYears';
import { isEmail, readPhone } from './person/read';

export const VALIDATION_TYPES = {
  PASSWORD: 'PASSWORD',
  USER_ID: 'USER_ID',
  BIRTHDAY: 'BIRTHDAY',
  ZIPCODE: 'ZIPCODE',
  EMAIL: 'EMAIL',
  DATE: 'DATE',
  PHONE: 'PHONE',
} as const;

export type ValidationType = keyof typeof VALIDATION_TYPES;

interface Rule {
  description: string;
  spanishDescription: string;
  /**
   * A rule that isn't required is advice: `validateTypeRules` leaves it out, so it can't make a
   * value fail.
   */
  required: boolean;
  /** True if the value meets the rule. For passwords, `other` is the user ID. */
  validation: (value: string, other?: string) => boolean;
}

interface FailedRule {
  description: string;
  spanishDescription: string;
  result: false;
  required: true;
}

function rule(
  description: string,
  spanishDescription: string,
  test: RegExp | Rule['validation'],
  required = true,
): Rule {
  // A pattern sees only the value, never `other`. It must not have the `g` flag, because `test`
  // would then remember its position between calls.
  const validation = test instanceof RegExp ? (value: string) => test.test(value) : test;
  return { description, spanishDescription, required, validation };
}

const adultAge = 18;
/**
 * Gives local midnight, which compares evenly with `startOfToday`. The text supplies day, month
 * and year, so nothing of the reference date remains.
 */
const toDay = (text: string) => parse(text, 'MM/dd/yyyy', new Date(0));
/**
 * Both halves are needed: the pattern refuses "2/3/2025", which `parse` would accept, and
 * `isValid` refuses "02/29/2025", which has the right form.
 */
const isDate = (text: string) => /^\d{2}\/\d{2}\/\d{4}$/.test(text) && isValid(toDay(text));
const isZip = (text: string | null) => /^\d{5}(-\d{4})?$/.test(text ?? '');

const dateRule = rule('Use the form MM/DD/YYYY', 'Use el formato MM/DD/AAAA', isDate);

const EMAIL = {
  rules: [rule('Use the form name@example.com', 'Use el formato nombre@ejemplo.com', isEmail)],
  validateFormat: isEmail,
};

const ZIPCODE = {
  rules: [rule('Enter 5 digits', 'Escriba 5 dígitos', isZip)],
  /** Whether the text is allowed while it is being typed. */
  verifyValue: (text: string) => /^\d{0,5}$|^\d{5}-\d{0,4}$/.test(text),
  validateFormat: isZip,
};

const BIRTHDAY = {
  rules: [dateRule],
  validateFormat: isDate,
  // Somebody born exactly `age` years ago today isn't under age. Text that is no date also gives
  // false, so check its format separately.
  isUnderAge: (text: string, age = adultAge) => isAfter(toDay(text), subYears(startOfToday(), age)),
  /** Whether the day is strictly between these two numbers of years ago. */
  validateFutureDateRange: (text: string, fewestYears: number, mostYears: number) => {
    const today = startOfToday();
    const day = toDay(text);
    // On 12/23/2026, limits of 1 and 130 allow 12/24/1896 to 12/22/2025. An invalid date fails
    // both comparisons.
    return isAfter(day, subYears(today, mostYears)) && isBefore(day, subYears(today, fewestYears));
  },
};

/**
 * `satisfies` demands an entry for each type, yet keeps extras such as `isUnderAge` visible to
 * callers.
 */
const rules = {
  EMAIL,
  ZIPCODE,
  BIRTHDAY,
  DATE: { rules: [dateRule] },
  PHONE: {
    rules: [
      rule(
        'Enter all 10 digits of a US number',
        'Escriba los 10 dígitos de un número de EE. UU.',
        text => readPhone(text) !== undefined,
      ),
    ],
  },
  USER_ID: {
    rules: [
      rule('8 to 30 characters', 'De 8 a 30 caracteres', /^.{8,30}$/),
      rule('At least one letter', 'Al menos una letra', /[a-z]/i),
      rule('Only letters, digits and . _ - @', 'Solo letras, dígitos y . _ - @', /^[\w.@-]+$/),
    ],
  },
  PASSWORD: {
    rules: [
      rule('8 to 64 characters', 'De 8 a 64 caracteres', /^.{8,64}$/),
      rule(
        'A lowercase and an uppercase letter',
        'Una minúscula y una mayúscula',
        password => /\p{Ll}/u.test(password) && /\p{Lu}/u.test(password),
      ),
      rule('A digit', 'Un dígito', /\d/),
      rule(
        'Without your user ID',
        'Sin su usuario',
        (password, userId) => !userId || !password.toLowerCase().includes(userId.toLowerCase()),
      ),
      rule('Better with a sign such as ! or #', 'Mejor con un signo como ! o #', /[^\p{L}\d\s]/u, false),
    ],
  },
} satisfies Record<ValidationType, { rules: Rule[] }>;

/** The required rules that the values break: none for an empty field, null for an unknown type. */
function validateTypeRules(type: string, ...values: (string | null | undefined)[]): FailedRule[] | null {
  const entry = Object.entries(rules).find(([name]) => name === type)?.[1];
  if (!entry) return null;
  const [value, other] = values;
  // The number of arguments counts, not their content: a second one, even undefined, has an empty
  // value judged too.
  if (values.length < 2 && !value) return [];
  // A missing value is judged as empty text, and a missing user ID meets the rule about it.
  return entry.rules
    .filter(({ required, validation }) => required && !validation(value ?? '', other ?? undefined))
    .map(({ description, spanishDescription }) => ({
      description,
      spanishDescription,
      result: false,
      required: true,
    }));
}

export const ValidationRules = { TYPES: VALIDATION_TYPES, validateTypeRules, ...rules };
