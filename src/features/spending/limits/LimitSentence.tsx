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
  /** The percentage that the member pays after reaching the deductible. */
  share?: AccumulatorRow['coinsurance'];
}

/** Says how much is left until the limit and what happens then or, if it has been reached, what applies now. */
export function LimitSentence({ kind, row, share }: LimitSentenceProps) {
  const texts = useTexts('deductibles');
  const isMedicare = useSelector(getOrvStatus);
  const way = toGo(row);
  // After the plan has ended, this information is useless.
  if (useSelector(hasPlanEnded) || !way) return null;
  const { left, met } = way.isOfFamily ? texts[kind].ofFamily : texts[kind];
  if (way.amount > 0) return <BoldText>{fill(left, { amount: formatPrice(way.amount) })}</BoldText>;
  const yourShare = share === undefined ? '' : fill(texts.yourShare, { share: `${share}%` });
  const rest = { deductible: yourShare, outOfPocket: isMedicare ? texts.medicinesStay : '' }[kind];
  return <BoldText>{`${met} ${rest}`.trim()}</BoldText>;
}
