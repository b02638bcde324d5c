type KeysOf<Part> = Part extends unknown ? keyof Part : never;

type KeysTwice<Parts> = Parts extends readonly [infer First, ...infer Others]
  ? (keyof First & KeysOf<Others[number]>) | KeysTwice<Others>
  : never;

type All<Parts> = Parts extends readonly [infer First, ...infer Others] ? First & All<Others> : unknown;

/**
 * A section whose texts are in several files. It doesn't compile if a key exists twice, since the later text would
 * silently replace the earlier one.
 */
export type Joined<Parts extends readonly object[]> = [KeysTwice<Parts>] extends [never]
  ? All<Parts>
  : { standsInTwoFiles: KeysTwice<Parts> };
