import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CostLimits, Network } from '@/services/member/costs';
import { fill } from '@/texts/fill';
import { deductibleEnd, isLowered } from './planYear';

/** Until when a price holds that is lower because of what was paid this year. */
export function useStartsOver(costs: CostLimits | null, isOutside = false): string | null {
  const { startsOver } = useTexts('providerSearch');
  const language = useLanguage();
  const contract = useSelector(getCurrentSelectedContract);
  const networks: readonly Network[] = isOutside ? ['outOfNetwork'] : ['inNetwork', 'preferredNetwork'];
  if (!costs || !networks.some(network => isLowered(costs, network))) return null;
  const end = deductibleEnd(contract?.planEffectiveDate ?? contract?.effectiveDate, new Date());
  const date = formatDate(end, 'dayOfYear', { language });
  return date && fill(startsOver, { date });
}
