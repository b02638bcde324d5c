import { facilities } from './facilities';
import { people } from './people';
import type { CareProvider, Office } from './provider';

/** Everybody whom the search can find. */
export const providers: readonly CareProvider[] = [...people, ...facilities];

const byKey = new Map(providers.map(provider => [provider.key, provider]));

export const providerOf = (key?: string | number | null) => byKey.get(String(key ?? ''));

export function providerNamed(name: string): CareProvider {
  const found = providers.find(provider => provider.name === name);
  if (!found) throw new Error(`Nobody is named ${name}`);
  return found;
}

/**
 * The office that a key stands for, by default the first one. The key may also belong to the doctor's hospital, or to
 * another provider at the same address.
 */
export function officeOf({ offices, hospitals }: CareProvider, key?: string | number | null): Office {
  const isWanted = (office: Office) => office.key === String(key ?? '');
  const hospital = facilities.find(place => hospitals.includes(place.name) && place.offices.some(isWanted));
  const roof = hospital ?? facilities.find(place => place.offices.some(isWanted));
  const street = roof?.offices.find(isWanted)?.place.addressLine1;
  return (
    offices.find(isWanted) ??
    offices.find(({ place }) => place.addressLine1 === street) ??
    hospital?.offices.find(isWanted) ??
    offices[0]
  );
}
