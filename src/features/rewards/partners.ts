import type { RewardsTexts } from '@/texts/rewards';

type Named = Partial<Pick<RewardsTexts, 'vaska365' | 'onlife'>>;

/** Onlife's health questions, as named in the links of older plans. */
const QUESTIONS = 'meq';

/**
 * The partner to whom a link leads, according to the name in it. If the texts have no name for a partner, the usual one
 * is used.
 */
export function partnerOf(link: string, named: Named, isOlder = false): string | undefined {
  const onlife = named.onlife || 'Onlife';
  const vaska365 = named.vaska365 || 'Vaska365';
  const found = (isOlder ? [onlife, vaska365] : [vaska365, onlife]).find(name =>
    link.toLowerCase().includes(name.toLowerCase()),
  );
  return found ?? (isOlder && link.includes(QUESTIONS) ? onlife : undefined);
}
