import { useTexts } from '@/member/texts';
import { useSnapshot } from '../useSnapshot';
import { CustomPayments } from './CustomPayments';
import { OfPlan } from './OfPlan';

interface PaymentsCustomizeProps {
  /** "schedule" for payments of later days; any other pays today. */
  source?: string;
  srcIndex?: number;
  /** The contract. Links spell it so. */
  cntractID?: string;
  /** The same, from the page that adds a card. */
  contractId?: string;
}

/** Payments of the member's own choice for one plan. */
export default function PaymentsCustomize({ srcIndex, ...opened }: PaymentsCustomizeProps) {
  const { cntractID, contractId = cntractID } = opened;
  const source = opened.source === 'schedule' ? 'schedule' : 'today';
  const texts = useTexts('payments');
  const snapshot = useSnapshot('customPaymentsSnapshot');
  const title = source === 'schedule' ? texts.planPayments : texts.makePayment;
  return (
    <OfPlan title={title} place={{ srcIndex, contractId }}>
      {plan =>
        snapshot === undefined ? null : <CustomPayments plan={plan} source={source} snapshot={snapshot} />
      }
    </OfPlan>
  );
}
