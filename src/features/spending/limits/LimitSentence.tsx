import { useSelector } from 'react-redux';
import { BoldText } from '@/components/text/BoldText';
import { formatPrice } from '@/format/money';
import { getOrvStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { type AccumulatorRow, toGo } from '../selectors';

interface LimitSentenceProps {
  kind: 'deductible' | 'outOfPocket';
  row: AccumulatorRow | undefined;
  /** What the member pays once the deductible is met, in percent. */
  share?: AccumulatorRow['coinsurance'];
}

/** How far it is to the limit and what happens then; what happens now, when it is reached. */
export function LimitSentence({ kind, row, share }: LimitSentenceProps) {
  const texts = useTexts('deductibles');
  const isMedicare = useSelector(getOrvStatus);
  const way = toGo(row);
  // What a plan that has ended would have paid next helps nobody.
  if (useSelector(hasPlanEnded) || !way) return null;
  const { left, met } = way.isOfFamily ? texts[kind].ofFamily : texts[kind];
  if (way.amount > 0) return <BoldText>{fill(left, { amount: formatPrice(way.amount) })}</BoldText>;
  const yourShare = share === undefined ? '' : fill(texts.yourShare, { share: `${share}%` });
  const rest = kind === 'outOfPocket' && isMedicare ? texts.medicinesStay : yourShare;
  return <BoldText>{`${met} ${rest}`}</BoldText>;
}
