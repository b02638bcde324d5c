/**
 * What a `FlashList` puts around each of its rows: `CellRendererComponent={RecycledCell}`. Phones read rows as they lie
 * on the screen, so there the list's own will do.
 */
export const RecycledCell = undefined;
