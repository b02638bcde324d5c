import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** The module isn't public, so a later release may lack it. */
interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

const code = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
const [, computer = 'localhost'] = /^https?:\/\/([^/:]+)/.exec(code) ?? [];

const address = process.env.EXPO_PUBLIC_SERVER ?? 'http://localhost:4000';

/** On a phone, the local back end is on the computer that serves the app's code. */
export const serverAddress = address.replace('//localhost:', `//${computer}:`);
