type Place<Name extends string> = `${string}${`[${Name}]` | `{${Name}}`}${string}`;

/** The text that contains all of these placeholders. */
type WithEach<Names extends string> = (
  Names extends string
    ? (text: [Place<Names>]) => void
    : never
) extends (text: [infer Text]) => void
  ? Text
  : never;

/**
 * A text with placeholders: `With<'name'>` is "Hello, [name]". A text that lacks one doesn't compile, in any language.
 * Text with a `${value}` also needs `as const`. Payment texts write "{name}".
 */
export type With<Names extends string> = WithEach<Names> & Takes<Names>;

/** Any text, with the names of its placeholders if they are known. */
export type Takes<Names extends string> = string & { readonly takes?: Names };

const PLACE = /[[{](\w+)(?::([^|\]}]*)\|([^\]}]*))?[\]}](\.?)/g;

/** Whether a value takes the singular, as in one day or one o'clock: "1", "1:00 p. m.", but not "1.5" or "10". */
const isOne = (value: string) => /^1(?![\d.,])/.test(value);

/** Replaces the placeholders for which `valueIn` has a value. */
export const fillWith = (text: string, valueIn: (name: string) => string | undefined): string =>
  text.replace(PLACE, (place, name: string, one: string | undefined, other: string, point: string) => {
    const value = valueIn(name);
    if (value === undefined) return place;
    const said = one === undefined ? value : isOne(value) ? one : other;
    return said.endsWith('.') ? said : said + point;
  });

/**
 * Replaces "[name]" in "Hello, [name]" with the name, exactly as it is given. A word that depends on a number has both
 * forms: "[count] [count:day|days]", "a [time:la|las] [time]". After a value like "3:00 p. m.", a second full stop is
 * left out.
 */
export const fill = <Names extends string>(
  text: Takes<Names>,
  values: Readonly<Record<NoInfer<Names>, string | number>>,
): string =>
  fillWith(text, name => (Object.hasOwn(values, name) ? String(values[name as Names]) : undefined));
