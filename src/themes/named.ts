/** Gives several names the same value. */
export const named = <Value, Name extends string>(value: Value, ...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, value])) as Record<Name, Value>;
