try {
  sessionStorage.getItem('');
} catch {
  // All cookies are blocked, and with them whatever the app would store. It can't start: its opening page says why.
  document.body.classList.add('blocked');
}

/** Keeps something for when this tab has loaded the app anew. Null deletes it. */
export const keepInTab = (name: string, kept: unknown) => sessionStorage.setItem(name, JSON.stringify(kept));

export const readInTab = <Kept>(name: string): Kept | null =>
  JSON.parse(sessionStorage.getItem(name) ?? 'null');
