import { facilities } from './facilities';
import { people } from './people';
import type { CareProvider } from './provider';

/** Everybody who can be found. */
export const providers: readonly CareProvider[] = [...people, ...facilities];

const byKey = new Map(providers.map(provider => [provider.key, provider]));

export const providerOf = (key?: string | number | null) => byKey.get(String(key ?? ''));

export function providerNamed(name: string): CareProvider {
  const found = providers.find(provider => provider.name === name);
  if (!found) throw new Error(`Nobody is named ${name}`);
  return found;
}

export const officeOf = ({ offices }: CareProvider, key?: string | number | null) =>
  offices.find(office => office.key === String(key ?? '')) ?? offices[0];
