const NAME = 'tab';
/** In milliseconds. After a reload, the browser may need a moment to end the page before. */
const PATIENCE = 1000;

/** Old browsers have no locks. */
export const tellsWhenClosed = 'locks' in navigator;

/** Holds a lock with the tab's name for as long as the tab is open. False if another tab has that name. */
const hold = (tab: string) =>
  new Promise<boolean>(resolve => {
    if (!tellsWhenClosed) return resolve(true);
    const patience = new AbortController();
    setTimeout(() => patience.abort(), PATIENCE);
    const untilClosed = () => {
      resolve(true);
      return new Promise(() => {});
    };
    navigator.locks.request(tab, { signal: patience.signal }, untilClosed).catch(() => resolve(false));
  });

/** A tab that is loaded anew keeps its name. A copy of a tab brings the other's name, and gets its own. */
async function findName() {
  const last = sessionStorage.getItem(NAME);
  if (last && (await hold(last))) return last;
  const name = crypto.randomUUID();
  sessionStorage.setItem(NAME, name);
  await hold(name);
  return name;
}

/** Begins at once, so that no other tab takes this one for closed. */
const own = findName();
export const ownTab = () => own;

/** Calls `take` if that tab is closed. Meanwhile, no other tab can do the same. */
export async function ifClosed(tab: string, take: () => Promise<void>) {
  if (tellsWhenClosed)
    await navigator.locks.request(tab, { ifAvailable: true }, async lock => {
      if (lock) await take();
    });
}
