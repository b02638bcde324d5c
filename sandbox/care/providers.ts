import { facilities } from './facilities';
import { people } from './people';
import type { CareProvider, Office } from './provider';

/** Everybody who can be found. */
export const providers: readonly CareProvider[] = [...people, ...facilities];

const byKey = new Map(providers.map(provider => [provider.key, provider]));

export const providerOf = (key?: string | number | null) => byKey.get(String(key ?? ''));

export function providerNamed(name: string): CareProvider {
  const found = providers.find(provider => provider.name === name);
  if (!found) throw new Error(`Nobody is named ${name}`);
  return found;
}

/** Doctors also work where their hospitals are, and under the same roof as others. Without such a place, their first. */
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
