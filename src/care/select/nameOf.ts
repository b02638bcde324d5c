import type { ProviderEntry } from '@/services/member/providerRecords';

type Named = Pick<ProviderEntry, 'displayName' | 'firstName' | 'lastNameOrBusinessName'>;

/** What a provider is called. Some back ends leave the whole name out, and tell its parts. */
export const nameOf = ({ displayName, firstName, lastNameOrBusinessName }: Named) =>
  displayName || [firstName, lastNameOrBusinessName].filter(Boolean).join(' ');
