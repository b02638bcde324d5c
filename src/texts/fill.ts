type All<Each> = (Each extends unknown ? (each: Each) => void : never) extends (all: infer Whole) => void
  ? Whole
  : never;

/**
 * A text with places for values: `With<'name'>` is "Hello, [name]". One that lacks a place does not compile, in any
 * language.
 */
export type With<Names extends string> = All<
  Names extends string ? `${string}[${Names}]${string}` : never
> & { readonly takes?: Names };

/** "Hello, [name]" with the name in its place, exactly as it is given. */
export const fill = <Names extends string>(
  text: string & { readonly takes?: Names },
  values: Readonly<Record<NoInfer<Names>, string | number>>,
): string =>
  text.replace(/\[(\w+)\]/g, (place, name: string) =>
    Object.hasOwn(values, name) ? String(values[name as Names]) : place,
  );
