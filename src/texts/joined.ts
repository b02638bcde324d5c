type KeysOf<Part> = Part extends unknown ? keyof Part : never;

type KeysTwice<Parts> = Parts extends readonly [infer First, ...infer Others]
  ? (keyof First & KeysOf<Others[number]>) | KeysTwice<Others>
  : never;

type All<Parts> = Parts extends readonly [infer First, ...infer Others] ? First & All<Others> : unknown;

/**
 * A section whose texts stand in several files. Two texts of one name don't compile: the later file would silently
 * take the place of the earlier one.
 */
export type Joined<Parts extends readonly object[]> = [KeysTwice<Parts>] extends [never]
  ? All<Parts>
  : { standsInTwoFiles: KeysTwice<Parts> };
