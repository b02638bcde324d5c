/** What stands in a list of the assistant's. Where it sends something else, nothing does. */
export const listed = <Entry>(list: readonly (Entry | null | undefined)[] | null | undefined) =>
  (Array.isArray(list) ? list : []).filter(Boolean) as NonNullable<Entry>[];
