import { inTime } from '../inTime';

// Code that several pages share is loaded with the first of them, so that it doesn't delay the sign-in. It
// has many parts, and the first part lists those that each page needs.

type LoadBundle = (path: string) => Promise<void>;
const globals = globalThis as unknown as Record<string, LoadBundle | undefined> & {
  sharedCode?: {
    /** The addresses of the parts. */
    parts: readonly string[];
    /** The indexes of the parts that a page needs, by the last letters of its file name. */
    pages: Readonly<Record<string, readonly number[]>>;
  };
};
const loader = `${globals.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
const loadBundle = globals[loader];
const first = document.querySelector<HTMLMetaElement>('[name=shared-code]');

const QUIET_AFTER = 1000;

const loading = new Map<string, Promise<void>>();

/** The bundler uses this name too when a page's own code doesn't arrive. */
const notArrived = (message: string) => Object.assign(new Error(message), { name: 'AsyncRequireError' });

const loadScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address });
    script.onload = () => resolve();
    script.onerror = () => {
      // After a failure, the next page tries again.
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

/** Loads a script without running it: `prefetch` if nobody needs it yet, `preload` if it runs later. */
const bring = (rel: 'prefetch' | 'preload', href: string) =>
  new Promise(resolve => {
    const link = Object.assign(document.createElement('link'), { rel, as: 'script', href });
    link.onload = link.onerror = resolve;
    document.head.append(link);
  });

/** The home comes first: on a slow line, the sign-in may be over before the rest has arrived. */
async function bringNext(groups = '') {
  for (const group of groups.split(','))
    await Promise.all(group.split(' ').map(file => bring('prefetch', file)));
}

if (loadBundle && first) {
  const { content, dataset } = first;
  // Typing a password leaves time for this.
  addEventListener('load', () => setTimeout(bringNext, QUIET_AFTER, dataset.next));
  globals[loader] = async path => {
    // Loaded at the same time as the shared code, but run after it.
    void bring('preload', path);
    const shared = loadOnce(content).then(() => {
      const { parts = [], pages = {} } = globals.sharedCode ?? {};
      const places = pages[path.slice(-11, -3)] ?? [];
      return Promise.all(parts.filter((_, place) => places.includes(place)).map(loadOnce));
    });
    // If the preload failed, a browser passes that failure on to the script, but only once: so try again.
    const script = shared.then(() => loadBundle(path).catch(() => loadBundle(path)));
    // A silent connection counts as lost. If the code still arrives, the next try uses it.
    return inTime(script, notArrived('The code takes too long.'));
  };
}
