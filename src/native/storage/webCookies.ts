import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** No public name leads to this module, so a later release may be without it. */
interface Networking extends TurboModule {
  clearCookies?: (done: (hadCookies: boolean) => void) => void;
}

export const FORGETS_COOKIES = true;

/** Makes the web pages inside the app forget who was signed in. */
export function clearWebCookies() {
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies?.(() => {});
}
