import type { RewardsTexts } from '@/texts/rewards';

type Named = Partial<Pick<RewardsTexts, 'vaska365' | 'onlife'>>;

/** Whose page a link leads to, by the name in it. Without a text of its own each partner keeps its usual name. */
export function partnerOf(link: string, { vaska365, onlife }: Named): string | undefined {
  const names = [vaska365 || 'Vaska365', onlife || 'Onlife'];
  return names.find(name => link.toLowerCase().includes(name.toLowerCase()));
}
