import { inTime } from './inTime';

// What several pages share comes with the first of them, so that it does not hold up the sign-in. It has several parts,
// one after the other: each names the scripts that need no later one.

type LoadBundle = (path: string) => Promise<void>;
const globals = globalThis as unknown as Record<string, LoadBundle | undefined>;
const loader = `${globals.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
const loadBundle = globals[loader];
const parts = [...document.querySelectorAll<HTMLMetaElement>('[name=shared-code]')];

const QUIET_AFTER = 3000;

const loading = new Map<string, Promise<void>>();

const loadScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address });
    script.onload = () => resolve();
    script.onerror = () => {
      // Without a connection the next page tries again.
      loading.delete(address);
      script.remove();
      reject(new Error('The shared code did not load.'));
    };
    document.head.append(script);
  });

function loadOnce({ content }: HTMLMetaElement) {
  const script = loading.get(content) ?? loadScript(content);
  loading.set(content, script);
  return script;
}

/** Fetches a script while nothing else is to do, without running it. */
const prefetch = ({ content }: HTMLMetaElement) =>
  document.head.append(
    Object.assign(document.createElement('link'), { rel: 'prefetch', as: 'script', href: content }),
  );

if (loadBundle && parts.length) {
  // While somebody types a password there is time.
  addEventListener('load', () => setTimeout(() => parts.forEach(prefetch), QUIET_AFTER));
  globals[loader] = async path => {
    const name = path.split('/').at(-1) ?? '';
    const last = parts.findIndex(({ dataset }) => dataset.enoughFor?.split(' ').includes(name));
    const shared = Promise.all((last < 0 ? parts : parts.slice(0, last + 1)).map(loadOnce));
    // A line that has gone silent counts as lost. What comes later serves the next try.
    const script = shared.then(() => loadBundle(path));
    return inTime(script, new Error('The code takes too long.'));
  };
}
