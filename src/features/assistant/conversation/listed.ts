/** The entries of a list from the assistant. Empty if it sends anything but a list. */
export const listed = <Entry>(list: readonly (Entry | null | undefined)[] | null | undefined) =>
  (Array.isArray(list) ? list : []).filter(Boolean) as NonNullable<Entry>[];
