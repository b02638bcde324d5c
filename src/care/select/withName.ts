import { plain } from '@/format/plain';
import type { ProviderEntry } from '@/services/member/providerRecords';

/**
 * The providers whose names have, for each typed word, a word that starts with it. Without a name, returns all of them.
 */
export function withName<Provider extends ProviderEntry>(
  providers: readonly Provider[],
  name: string | null | undefined,
): readonly Provider[] {
  const typed = plain(name ?? '').split(/\s+/);
  return providers.filter(({ displayName = '' }) => {
    const words = plain(displayName).split(/[\s-]+/);
    return typed.every(start => words.some(word => word.startsWith(start)));
  });
}
