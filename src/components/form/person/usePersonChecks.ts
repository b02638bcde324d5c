import type { FormCheck } from '../checkForm';
import { ValidationRules } from '../ValidationRules';
import { meetsRules, type PersonKind, personKinds } from './kinds';
import { usePersonWords } from './usePersonWords';

const { isUnderAge, validateFutureDateRange } = ValidationRules.BIRTHDAY;
const OLDEST = 130;

interface Limits<Values> {
  /** Fields that may stay empty. */
  optional?: readonly (keyof Values)[];
  /** The minimum age for this form. */
  fromAge?: number;
  /** The field with the user ID, which a new password must not contain. */
  userId?: keyof Values;
}

/**
 * The checks for a form's `PersonField`s, with a message for each mistake: `usePersonChecks<Values>({ mobile:
 * 'phone' })`. Pass them to `useForm` or to `form.check`.
 */
export function usePersonChecks<Values extends object>(
  kinds: { readonly [Name in keyof Values]?: PersonKind },
  { optional = [], fromAge = 0, userId }: Limits<Values> = {},
): FormCheck<Values>[] {
  const words = usePersonWords();
  const fields = Object.entries(kinds) as [keyof Values, PersonKind][];
  return fields.flatMap(([field, kind]) => {
    const textOf = (values: Values, name = field) => String(values[name] ?? '');
    const when = (test: (text: string, values: Values) => boolean, message: string): FormCheck<Values> => ({
      fails: values => textOf(values).trim() !== '' && test(textOf(values), values),
      message,
      fields: [field],
    });
    const isMissing = (values: Values) => !textOf(values).trim();
    const missing = { fails: isMissing, message: words.missing, fields: [field] };
    const checks = [when(text => personKinds[kind].read(text) === undefined, words.wrong[kind])];
    if (kind === 'userId') checks.push(when(text => !meetsRules('USER_ID', text), words.wrong.userId));
    if (kind === 'newPassword') {
      const idOf = (values: Values) => (userId ? textOf(values, userId) : '');
      checks.push(
        when((text, values) => !meetsRules('PASSWORD', text, idOf(values)), words.wrong.newPassword),
      );
    }
    if (kind === 'birthday') {
      const day = (text: string) => personKinds.birthday.read(text) ?? text;
      checks.push(
        when(text => !validateFutureDateRange(day(text), 0, OLDEST), words.wrongYear),
        when(text => isUnderAge(day(text), fromAge), words.tooYoung(fromAge)),
      );
    }
    return optional.includes(field) ? checks : [missing, ...checks];
  });
}
