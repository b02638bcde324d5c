import { BoldText } from '@/components/text/BoldText';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { AccumulatorRow } from '../selectors';

interface LimitSentenceProps {
  kind: 'deductible' | 'outOfPocket';
  left: number;
  /** What the member pays once the deductible is met, in percent. */
  share?: AccumulatorRow['coinsurance'];
}

/** How far it is to the limit and what happens then; what happens now, when it is reached. */
export function LimitSentence({ kind, left, share }: LimitSentenceProps) {
  const texts = useTexts('deductibles');
  const { left: toGo, met } = texts[kind];
  if (left > 0) return <BoldText>{fill(toGo, { amount: formatPrice(left) })}</BoldText>;
  const yourShare = share === undefined ? '' : fill(texts.yourShare, { share: `${share}%` });
  return <BoldText>{`${met} ${yourShare}`}</BoldText>;
}
