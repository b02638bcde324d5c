import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CostLimits } from '@/services/member/costs';
import { fill } from '@/texts/fill';
import { numberOf } from '../selectors';
import { deductibleEnd } from './deductibleEnd';

/** Until when a price holds: where part of the deductible is paid, the same care costs more once it starts over. */
export function useStartsOver(costs: CostLimits | null, isOutside = false): string | null {
  const { startsOver } = useTexts('providerSearch');
  const language = useLanguage();
  const contract = useSelector(getCurrentSelectedContract);
  const bars = isOutside
    ? [costs?.outOfNetworkMemberDeductible]
    : [costs?.inNetworkMemberDeductible, costs?.preferredNetworkMemberDeductible];
  if (!bars.some(bar => numberOf(bar?.firstBar) && numberOf(bar?.secondBar))) return null;
  const end = deductibleEnd(contract?.planEffectiveDate ?? contract?.effectiveDate, new Date());
  const date = formatDate(end, 'dayOfYear', { language });
  return date && fill(startsOver, { date });
}
