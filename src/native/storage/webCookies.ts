import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** The module isn't public, so a later release may lack it. */
interface Networking extends TurboModule {
  clearCookies?: (done: (hadCookies: boolean) => void) => void;
}

export const FORGETS_COOKIES = true;

/** Makes the web pages inside the app forget who was signed in. */
export function clearWebCookies() {
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies?.(() => {});
}
