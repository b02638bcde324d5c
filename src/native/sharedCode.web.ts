// What several pages share comes with the first of them, so that it does not hold up the sign-in.

type LoadBundle = (path: string) => Promise<void>;
const globals = globalThis as unknown as Record<string, LoadBundle | undefined>;
const name = `${globals.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
const loadBundle = globals[name];
const file = document.querySelector<HTMLLinkElement>('#shared-code')?.href;

let loading: Promise<void> | undefined;

const loadSharedCode = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address });
    script.onload = () => resolve();
    script.onerror = () => {
      // Without a connection the next page tries again.
      loading = undefined;
      script.remove();
      reject(new Error('The shared code did not load.'));
    };
    document.head.append(script);
  });

if (loadBundle && file)
  globals[name] = async path => {
    loading ??= loadSharedCode(file);
    await loading;
    return loadBundle(path);
  };
