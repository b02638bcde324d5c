/*
 * Defines, for each kind of personal data, how typed text becomes the stored value, how that is
 * shown, and which keyboard and autofill its field gets. `PersonField` takes all three from
 * `personKinds`, while `usePersonChecks` uses the same `read` to find mistakes, so a field and its
 * check can't disagree on what is valid.
 */
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { stateNames } from '@/format/states';
import { autofill } from '@/native/input/autofill';
import type { AppInputProps } from '../AppInput';
import { ValidationRules } from '../ValidationRules';
import { isEmail, isName, readBirthday, readMemberId, readPhone, readZip } from './read';

interface Kind {
  /** Converts what people type to the plan's format; undefined if it isn't valid. */
  read: (text: string) => string | undefined;
  /** Formats a complete value for display. */
  write?: (value: string) => string | null;
  /** Keyboard, mask, and what phones, browsers and password managers may fill in. */
  input: Partial<AppInputProps>;
}

/**
 * Tests and returns the text without outer spaces. Blank text gives undefined whatever the test
 * says.
 */
const trimmed = (test: (text: string) => boolean) => (text: string) =>
  text.trim() && test(text.trim()) ? text.trim() : undefined;

const readEmail = (text: string) => trimmed(isEmail)(text.replace(/\s/g, ''));

/**
 * Looks for a full name first: "missouri" gives "MO". Any other two letters are taken as a code
 * without a look at the list, so "ap" gives "AP", while "Bavaria" gives undefined.
 */
function readState(text: string) {
  const name = text.trim().toLowerCase();
  const known = Object.entries(stateNames).find(([, state]) => state.toLowerCase() === name)?.[0];
  return known ?? (/^[a-z]{2}$/.test(name) ? name.toUpperCase() : undefined);
}

/**
 * Spread first in each `input`, so that a later key wins: `state` and `memberId` replace this
 * `autoCapitalize`.
 */
const asTyped: Partial<AppInputProps> = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false };
const named = { autoCapitalize: 'words', autoCorrect: false, spellCheck: false } as const;
const anyText = trimmed(Boolean);

const table = {
  name: { read: trimmed(isName), input: { ...named, autoComplete: 'name' } },
  firstName: { read: trimmed(isName), input: { ...named, autoComplete: 'given-name' } },
  lastName: { read: trimmed(isName), input: { ...named, autoComplete: 'family-name' } },
  email: { read: readEmail, input: { ...asTyped, keyboardType: 'email-address', autoComplete: 'email' } },
  phone: {
    read: readPhone,
    write: formatPhoneNumber,
    input: { mask: 'phone', keyboardType: 'phone-pad', autoComplete: 'tel' },
  },
  birthday: {
    read: readBirthday,
    input: { mask: 'date', keyboardType: 'number-pad', ...autofill.birthday },
  },
  street: { read: anyText, input: { ...named, ...autofill.street } },
  unit: { read: anyText, input: { ...named, ...autofill.unit } },
  city: { read: trimmed(text => !/\d/.test(text)), input: { ...named, ...autofill.city } },
  state: { read: readState, input: { ...asTyped, autoCapitalize: 'characters', ...autofill.state } },
  zip: { read: readZip, input: { keyboardType: 'number-pad', autoComplete: 'postal-code' } },
  memberId: { read: readMemberId, input: { ...asTyped, autoCapitalize: 'characters', autoComplete: 'off' } },
  userId: { read: anyText, input: { ...asTyped, autoComplete: 'username' } },
  newPassword: {
    // Spaces are part of a password, so nothing is trimmed. It never gives undefined; the rules
    // are checked by `meetsRules`.
    read: text => text,
    input: {
      ...asTyped,
      secureTextEntry: true,
      autoComplete: 'new-password',
      passwordRules: 'minlength: 8; maxlength: 64; required: lower; required: upper; required: digit;',
    },
  },
} satisfies Record<string, Kind>;

/** The kinds of personal data that plans ask for. */
export type PersonKind = keyof typeof table;
/**
 * Typed as `Kind`, so that `write` can be read for every kind, also for those that have none.
 */
export const personKinds: Record<PersonKind, Kind> = table;

/**
 * If there is no list of broken rules at all, the value doesn't count as valid.
 */
export const meetsRules = (type: 'USER_ID' | 'PASSWORD', value: string, userId = '') =>
  ValidationRules.validateTypeRules(type, value, userId)?.length === 0;
