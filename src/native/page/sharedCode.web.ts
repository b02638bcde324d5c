import { inTime } from '../inTime';

// What several pages share comes with the first of them, so that it does not hold up the sign-in. It has many parts: the
// first of them names those that a page needs.

type LoadBundle = (path: string) => Promise<void>;
const globals = globalThis as unknown as Record<string, LoadBundle | undefined> & {
  sharedCode?: {
    /** Their addresses. */
    parts: readonly string[];
    /** The places of those that a page needs, by the last letters of its name. */
    pages: Readonly<Record<string, readonly number[]>>;
  };
};
const loader = `${globals.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
const loadBundle = globals[loader];
const first = document.querySelector<HTMLMetaElement>('[name=shared-code]');

const QUIET_AFTER = 3000;

const loading = new Map<string, Promise<void>>();

/** Named as the bundler names it when a page's own code doesn't arrive. */
const notArrived = (message: string) => Object.assign(new Error(message), { name: 'AsyncRequireError' });

const loadScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address });
    script.onload = () => resolve();
    script.onerror = () => {
      // Without a connection the next page tries again.
      loading.delete(address);
      script.remove();
      reject(notArrived('The shared code did not load.'));
    };
    document.head.append(script);
  });

function loadOnce(address: string) {
  const script = loading.get(address) ?? loadScript(address);
  loading.set(address, script);
  return script;
}

/** Brings a script without running it: `prefetch` when nobody waits for it yet, `preload` beside others that run first. */
const bring = (rel: 'prefetch' | 'preload', address = '') =>
  document.head.append(Object.assign(document.createElement('link'), { rel, as: 'script', href: address }));

if (loadBundle && first) {
  const { content, dataset } = first;
  // While somebody types a password there is time.
  addEventListener('load', () => setTimeout(() => bring('prefetch', dataset.next), QUIET_AFTER));
  globals[loader] = async path => {
    // It comes beside what it shares, and runs after that.
    bring('preload', path);
    const shared = loadOnce(content).then(() => {
      const { parts = [], pages = {} } = globals.sharedCode ?? {};
      const places = pages[path.slice(-11, -3)] ?? [];
      return Promise.all(parts.filter((_, place) => places.includes(place)).map(loadOnce));
    });
    // A browser gives a script what came of bringing it early, even where that was nothing, but only once.
    const script = shared.then(() => loadBundle(path).catch(() => loadBundle(path)));
    // A line that has gone silent counts as lost. What comes later serves the next try.
    return inTime(script, notArrived('The code takes too long.'));
  };
}
