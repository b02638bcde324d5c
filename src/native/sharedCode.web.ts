// What several pages share comes with the first of them, so that it does not hold up the sign-in. The first pages need
// only a part of it, which names the scripts that do with it; the other part comes with the next page.

type LoadBundle = (path: string) => Promise<void>;
const globals = globalThis as unknown as Record<string, LoadBundle | undefined>;
const name = `${globals.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
const loadBundle = globals[name];
const shared = document.querySelector<HTMLMetaElement>('#shared-code');
const more = document.querySelector<HTMLMetaElement>('#more-shared-code');
const enoughFor = new Set(shared?.dataset.enoughFor?.split(' '));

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

if (loadBundle && shared && more) {
  // While somebody types a password there is time.
  addEventListener('load', () => setTimeout(() => [shared, more].forEach(prefetch), QUIET_AFTER));
  globals[name] = async path => {
    const isFirst = enoughFor.has(path.split('/').at(-1) ?? '');
    await Promise.all((isFirst ? [shared] : [shared, more]).map(loadOnce));
    return loadBundle(path);
  };
}
