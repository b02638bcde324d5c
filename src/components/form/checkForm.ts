/** One row of a form's table of checks. */
export interface FormCheck<Values> {
  fails: (values: Values) => boolean;
  message: string;
  /** The fields that show the message. */
  fields: readonly (keyof Values)[];
}

/** The message of each wrong field; empty if all is well. */
export type FormErrors<Values> = Partial<Record<keyof Values, string>>;

/** Only the first failed check counts. With `every`, each field gets the first message of its own. */
export function checkForm<Values>(
  values: Values,
  checks: readonly FormCheck<Values>[],
  { every = false } = {},
): FormErrors<Values> {
  const failed = checks.filter(({ fails }) => fails(values));
  const errors: FormErrors<Values> = {};
  for (const { message, fields } of every ? failed : failed.slice(0, 1)) {
    for (const field of fields) errors[field] ??= message;
  }
  return errors;
}
