type Place<Name extends string> = `${string}${`[${Name}]` | `{${Name}}`}${string}`;

/** The text that has each of these places. */
type WithEach<Names extends string> = (
  Names extends string
    ? (text: [Place<Names>]) => void
    : never
) extends (text: [infer Text]) => void
  ? Text
  : never;

/**
 * A text with places for values: `With<'name'>` is "Hello, [name]". One that lacks a place does not compile, in any
 * language. Payments write "{name}".
 */
export type With<Names extends string> = WithEach<Names> & Takes<Names>;

/** Any text, with what is known of its places. */
export type Takes<Names extends string> = string & { readonly takes?: Names };

/** "Hello, [name]" with the name in its place, exactly as it is given. */
export const fill = <Names extends string>(
  text: Takes<Names>,
  values: Readonly<Record<NoInfer<Names>, string | number>>,
): string =>
  text.replace(/\[(\w+)\]/g, (place, name: string) =>
    Object.hasOwn(values, name) ? String(values[name as Names]) : place,
  );
