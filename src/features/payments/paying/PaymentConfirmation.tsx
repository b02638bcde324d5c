import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { type Fact, Facts } from '@/components/text/Facts';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { nameOfCode } from '../history/codes';
import { TooMuchPlanned } from '../planned/TooMuchPlanned';
import { isPartlyPlanned, isPlanned, monthsOf, wasTaken } from '../rules/confirmation';
import type { OrderSource } from '../rules/order';
import { replaceDynamicValues } from '../rules/texts';
import { getPlanDetails } from '../selectors';
import { payment } from '../state';
import { usePaymentsHome } from '../usePaymentsHome';
import { EachPayment } from './EachPayment';
import { SendReceipt } from './SendReceipt';
import { useOlderConfirmation } from './useOlderConfirmation';

interface PaymentConfirmationProps {
  source?: OrderSource | 'paymentHistory';
  contractId?: string;
  cipId?: string;
  /** The result of sending a receipt. */
  notification?: string;
}

/** The confirmation of a payment that was made or scheduled, recently or long ago. */
export default function PaymentConfirmation({ source, notification }: PaymentConfirmationProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { pop } = useModule();
  const toPayments = usePaymentsHome();
  const paid = useSelector((root: object) => payment.read(root).confirmationData);
  const plans = useSelector(getPlanDetails);
  const isPast = source === 'paymentHistory';
  const payments = paid?.payments ?? [];
  const isWhole = payments.every(wasTaken) && !paid?.notTaken;
  useOlderConfirmation(source, Boolean(paid) && isWhole);
  const isMixed = isPartlyPlanned(payments);
  const taken = isMixed ? 'partlyPlannedTitle' : paid && isPlanned(paid) ? 'plannedTitle' : 'arrivedTitle';
  const title = isPast ? texts.pastPayment : payments.every(wasTaken) ? texts[taken] : texts.partlyTitle;
  const facts: readonly Fact[] = paid
    ? [
        [texts.payFor, paid.displayPlanName],
        [texts.payOn, formatDate(paid.currentDate, 'long', { language })],
        [texts.payFrom, paid.paymentMethodDisplayName],
        [texts.status, paid.status && nameOfCode(paid.status, texts)],
        [texts.confirmationNumber, paid.confirmationNumber],
        [texts.paidMonths, monthsOf(paid, language) || paid.period],
        [texts.bill, paid.invoiceId],
        [texts.receiptTo, paid.email],
      ]
    : [];
  return (
    <>
      <AppHeader text={texts.center} hideMenu />
      <Screen
        bottom={<AppButton title={texts.backToPayments} onPress={() => (isPast ? pop() : toPayments())} />}
      >
        <PageState state={paid ? 'shown' : 'empty'} message={texts.noPayments}>
          {notification ? <MessageBanner level="success">{notification}</MessageBanner> : null}
          <AppText variant="title">{title}</AppText>
          {paid?.notTaken ? (
            <MessageBanner level="warning">
              {replaceDynamicValues(texts.earlierArrived, {
                amount: formatMoney(paid.amount),
                other: formatMoney(paid.notTaken),
              })}
            </MessageBanner>
          ) : null}
          <Card style={{ gap: 10 }}>
            <AppText variant="amount">{formatMoney(paid?.amount)}</AppText>
            <Facts facts={facts} variant="bodyBold" />
          </Card>
          {payments.length > 1 ? <EachPayment payments={payments} /> : null}
          {isPast ? null : <TooMuchPlanned plans={plans} />}
          {/* Receipts can only be sent for the latest payment. */}
          {source !== 'paymentHistory' && payments.length ? <SendReceipt source={source} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
