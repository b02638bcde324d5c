import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getStartToCome } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CostLimits, Network } from '@/services/member/costs';
import { fill } from '@/texts/fill';
import { deductibleEnd, isLowered } from './planYear';

/** The last day of a price that is lower because of what was already paid this year. Undefined for other prices. */
export function usePriceEnd(costs: CostLimits | null, isOutside = false): Date | undefined {
  const contract = useSelector(getCurrentSelectedContract);
  const networks: readonly Network[] = isOutside ? ['outOfNetwork'] : ['inNetwork', 'preferredNetwork'];
  if (!costs || !networks.some(network => isLowered(costs, network))) return undefined;
  return deductibleEnd(contract?.planEffectiveDate ?? contract?.effectiveDate, new Date());
}

/** From when or until when a price applies, in words. Null if it always does. */
export function usePriceTime(costs: CostLimits | null, isOutside = false): string | null {
  const { startsOver, paysFrom } = useTexts('providerSearch');
  const language = useLanguage();
  const start = useSelector(getStartToCome);
  const end = usePriceEnd(costs, isOutside);
  if (!costs) return null;
  const date = formatDate(start ?? end, 'dayOfYear', { language });
  return date ? fill(start ? paysFrom : startsOver, { date }) : null;
}
