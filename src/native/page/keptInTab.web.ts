const PLACE = 'kept';

/** Keeps something for when this tab has loaded the app anew. Null deletes it. */
export const keepInTab = (kept: object | null) => sessionStorage.setItem(PLACE, JSON.stringify(kept));

export const readInTab = <Kept extends object>(): Kept | null =>
  JSON.parse(sessionStorage.getItem(PLACE) ?? 'null');
