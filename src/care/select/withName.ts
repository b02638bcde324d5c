import { plain } from '@/format/plain';
import type { ProviderEntry } from '@/services/member/providerRecords';

/** Those whose name has all the words that were typed, or begins with them. Without a name everybody stays. */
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
