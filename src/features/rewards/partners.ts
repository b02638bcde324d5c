import type { RewardsTexts } from '@/texts/rewards';

type Named = Partial<Pick<RewardsTexts, 'vaska365' | 'onlife'>>;

/** Onlife's health questions, as the links of older plans name them. */
const QUESTIONS = 'meq';

/** Whose page a link leads to, by the name in it. Without a text of its own each partner keeps its usual name. */
export function partnerOf(link: string, named: Named, isOlder = false): string | undefined {
  const onlife = named.onlife || 'Onlife';
  const vaska365 = named.vaska365 || 'Vaska365';
  const found = (isOlder ? [onlife, vaska365] : [vaska365, onlife]).find(name =>
    link.toLowerCase().includes(name.toLowerCase()),
  );
  return found ?? (isOlder && link.includes(QUESTIONS) ? onlife : undefined);
}
