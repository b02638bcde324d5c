import { numberOf } from '@/care/selectors';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { CostDetails } from '@/services/member/costs';
import { fill } from '@/texts/fill';

/** The price of care by a provider who hasn't joined the member's network yet. */
export function useUntilThen(outside: Answered<CostDetails> | undefined): string | undefined {
  const texts = useTexts('providerSearch');
  if (!outside || outside.state === 'loading') return undefined;
  const amount = numberOf(outside.answer?.estimatedCostShare);
  return amount === null ? texts.untilThenUnknown : fill(texts.untilThen, { amount: formatPrice(amount) });
}
