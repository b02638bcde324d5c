/** A text whose key comes from the back end, or "" if there is none. */
export const textByKey = (section: object, key: string): string =>
  Object.hasOwn(section, key) ? String(Reflect.get(section, key) ?? '') : '';
