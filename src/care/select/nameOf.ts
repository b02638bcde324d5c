import type { ProviderEntry } from '@/services/member/providerRecords';

type Named = Pick<ProviderEntry, 'displayName' | 'firstName' | 'lastNameOrBusinessName'>;

/** A provider's name. Some back ends send only its parts. */
export const nameOf = ({ displayName, firstName, lastNameOrBusinessName }: Named) =>
  displayName || [firstName, lastNameOrBusinessName].filter(Boolean).join(' ');
