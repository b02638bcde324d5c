// What several pages share comes with the first of them, so that it does not hold up the sign-in. The first pages need
// only a part of it, which names the scripts that do with it; the other part comes with the next page.

type LoadBundle = (path: string) => Promise<void>;
const globals = globalThis as unknown as Record<string, LoadBundle | undefined>;
const name = `${globals.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
const loadBundle = globals[name];
const shared = document.querySelector<HTMLLinkElement>('#shared-code');
const more = document.querySelector<HTMLLinkElement>('#more-shared-code');
const enoughFor = new Set(shared?.dataset.enoughFor?.split(' '));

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

function loadOnce({ href }: HTMLLinkElement) {
  const script = loading.get(href) ?? loadScript(href);
  loading.set(href, script);
  return script;
}

if (loadBundle && shared && more)
  globals[name] = async path => {
    const isFirst = enoughFor.has(path.split('/').at(-1) ?? '');
    await Promise.all((isFirst ? [shared] : [shared, more]).map(loadOnce));
    return loadBundle(path);
  };
