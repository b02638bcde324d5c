const isMap = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** What a table reports when a scheme can't be merged. */
interface Words {
  invalid: string;
  failed: string;
  fallback: string;
}

/**
 * A table of design values that theme packages can extend while the app runs. Code that holds the table also sees later
 * changes. A given key replaces that key's whole value. A scheme that can't be merged never stops the app.
 */
export function designTable<Values extends object>(
  defaults: Partial<Values>,
  words?: Words,
  merge: (table: Values, scheme: Partial<Values>) => void = Object.assign,
) {
  // Complete once the app's own scheme is applied, which the table's module does immediately.
  const table = { ...defaults } as Values;
  let initialized = false;

  const apply = (scheme: Partial<Values>) => {
    if (!isMap(scheme)) {
      if (words) console.warn(words.invalid);
      return;
    }
    try {
      merge(table, scheme);
      initialized = true;
    } catch (error) {
      if (!words) return;
      console.error(words.failed, error);
      console.warn(words.fallback);
    }
  };
  return { table, apply, isInitialized: () => initialized, getDefaults: () => ({ ...defaults }) };
}
