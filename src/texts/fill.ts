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

const PLACE = /[[{](\w+)(?::([^|\]}]*)\|([^\]}]*))?[\]}](\.?)/g;

/** One day, one o'clock: "1", "1:00 p. m.", but not "1.5" or "10". */
const isOne = (value: string) => /^1(?![\d.,])/.test(value);

/** The text with what `valueIn` knows in its places. */
export const fillWith = (text: string, valueIn: (name: string) => string | undefined): string =>
  text.replace(PLACE, (place, name: string, one: string | undefined, other: string, point: string) => {
    const value = valueIn(name);
    if (value === undefined) return place;
    const said = one === undefined ? value : isOne(value) ? one : other;
    return said.endsWith('.') ? said : said + point;
  });

/**
 * "Hello, [name]" with the name in its place, exactly as it is given. A word that depends on a number names both its
 * forms: "[count] [count:day|days]", "a [time:la|las] [time]". After "3:00 p. m." comes no second full stop.
 */
export const fill = <Names extends string>(
  text: Takes<Names>,
  values: Readonly<Record<NoInfer<Names>, string | number>>,
): string =>
  fillWith(text, name => (Object.hasOwn(values, name) ? String(values[name as Names]) : undefined));
