import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CostLimits, Network } from '@/services/member/costs';
import { fill } from '@/texts/fill';
import { deductibleEnd, isLowered } from './planYear';

/** The last day of a price that is lower because of what was paid this year. Others go on. */
export function usePriceEnd(costs: CostLimits | null, isOutside = false): Date | undefined {
  const contract = useSelector(getCurrentSelectedContract);
  const networks: readonly Network[] = isOutside ? ['outOfNetwork'] : ['inNetwork', 'preferredNetwork'];
  if (!costs || !networks.some(network => isLowered(costs, network))) return undefined;
  return deductibleEnd(contract?.planEffectiveDate ?? contract?.effectiveDate, new Date());
}

/** The same in words. */
export function useStartsOver(costs: CostLimits | null, isOutside = false): string | null {
  const { startsOver } = useTexts('providerSearch');
  const language = useLanguage();
  const date = formatDate(usePriceEnd(costs, isOutside), 'dayOfYear', { language });
  return date ? fill(startsOver, { date }) : null;
}
