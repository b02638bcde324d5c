import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Card, RowCard } from '@/components/cards/Card';
import { isCollected, isOwed } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { PremiumState } from '../center/PremiumState';
import { StillChecked } from '../processing/StillChecked';
import { useUnsettled } from '../processing/useUnsettled';
import type { layouts } from '../screens';
import { OfPlan } from './OfPlan';
import { useDashboard } from './useDashboard';
import type { PlanPlace } from './usePlanAt';

function Dashboard({ plan, srcIndex }: { plan: PlanDetail; srcIndex?: number }) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const { handleQuickPay, handleCustomPayments } = useDashboard(plan, srcIndex);
  const { contractId, invoiceId, billAssocCode } = plan;
  const isUnsettled = useUnsettled([plan]).length > 0;
  return (
    <>
      <Card style={{ gap: 8 }}>
        <PremiumState plan={plan} />
        {isUnsettled ? <StillChecked /> : null}
        {isUnsettled || billAssocCode ? null : (
          <>
            {isOwed(plan) ? (
              <AppButton
                kind={isCollected(plan) ? 'outlined' : 'main'}
                title={texts.chooseHowToPay}
                onPress={handleQuickPay}
              />
            ) : null}
            <AppButton
              kind="outlined"
              title={texts.payAnotherAmount}
              onPress={() => handleCustomPayments('today')}
            />
            <AppButton
              kind="link"
              title={texts.planPayments}
              onPress={() => handleCustomPayments('schedule')}
            />
          </>
        )}
      </Card>
      <RowCard>
        <LinkRow title={texts.savedMethods} onPress={() => navigate('PaymentsSettingsCX')} />
        {invoiceId ? (
          <LinkRow
            title={texts.viewBill}
            onPress={() => navigate('PdfViewPage', { pdfInvoiceData: { invoiceId, contractId } })}
          />
        ) : null}
        <LinkRow
          title={texts.PaymentHistoryTab}
          onPress={() => navigate('InvoiceHistoryCX', { onlyFor: contractId })}
        />
      </RowCard>
    </>
  );
}

/** One plan, with the amount due and the ways to pay it. */
export default function PaymentsDashboard(place: PlanPlace) {
  const { payments } = useTexts('payments');
  return (
    <OfPlan title={payments} place={place}>
      {plan => <Dashboard plan={plan} srcIndex={place.srcIndex} />}
    </OfPlan>
  );
}
