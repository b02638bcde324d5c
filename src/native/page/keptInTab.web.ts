/** Keeps something for when this tab has loaded the app anew. Null deletes it. */
export const keepInTab = (name: string, kept: unknown) => sessionStorage.setItem(name, JSON.stringify(kept));

export const readInTab = <Kept>(name: string): Kept | null =>
  JSON.parse(sessionStorage.getItem(name) ?? 'null');
