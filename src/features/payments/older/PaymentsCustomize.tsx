import { useTexts } from '@/member/texts';
import { useSnapshot } from '../useSnapshot';
import { CustomPayments } from './CustomPayments';
import { OfPlan } from './OfPlan';

interface PaymentsCustomizeProps {
  /** "schedule" for payments on a later day. With any other value, the payment is made today. */
  source?: string;
  srcIndex?: number;
  /** The contract's number. Links use this spelling. */
  cntractID?: string;
  /** The contract's number, when returning from the page for adding a card. */
  contractId?: string;
  /** A card or account that was just added. */
  chosenId?: string;
}

/** Payments of a custom amount for one plan. */
export default function PaymentsCustomize({ srcIndex, ...opened }: PaymentsCustomizeProps) {
  const { cntractID, contractId = cntractID, chosenId } = opened;
  const source = opened.source === 'schedule' ? 'schedule' : 'today';
  const texts = useTexts('payments');
  const snapshot = useSnapshot('customPaymentsSnapshot');
  const title = source === 'schedule' ? texts.planPayments : texts.makePayment;
  return (
    <OfPlan title={title} place={{ srcIndex, contractId }}>
      {plan =>
        snapshot === undefined ? null : (
          <CustomPayments plan={plan} source={source} snapshot={snapshot} chosenId={chosenId} />
        )
      }
    </OfPlan>
  );
}
