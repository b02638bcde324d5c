/*
 * Lists payments as cards, for one contract or for all plans, each with a link to its
 * confirmation. As with bills, the answer is narrowed to the contract before `arrange` applies the
 * period. The labels of a card depend on whether the payment went through.
 */
import { GrowingList } from '@/components/lists/GrowingList';
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { paymentHistoryCalls } from '../calls/historyCalls';
import { monthsOf } from '../rules/confirmation';
import { PaymentHistory } from '../state';
import { isNotPaid, nameOfCode } from './codes';
import { entriesOf, type HistoryProps } from './periods';
import { RecordCard } from './RecordCard';
import { useOpenPayment } from './useOpenPayment';

export function PaymentsHistoryPayments({ arrange, contractId }: HistoryProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const isWide = useIsWide();
  const openPayment = useOpenPayment();
  const { state, answer, retry } = useAnswer(PaymentHistory, paymentHistoryCalls.paymentHistory, {});
  // Counted before the period applies, so the message can tell an empty period from a member
  // without payments.
  const own = entriesOf(answer, contractId);
  const payments = arrange(own, ({ paymentDate }) => paymentDate);
  // Refused payments may lack a confirmation number, so the key falls back on the invoice; the
  // position tells apart several attempts for one invoice.
  return (
    <PageState
      state={listState(state, payments)}
      message={own.length ? texts.nothingInPeriod : texts.noPayments}
      onRetry={retry}
    >
      <GrowingList
        inPairs={isWide}
        first={6}
        items={payments}
        keyOf={({ confirmationNumber, invoiceId }, position) =>
          `${confirmationNumber ?? invoiceId} ${position}`
        }
        renderRow={payment => {
          const { products, productType, status, amountPaid, paymentDate, paymentMethod, lastFour } = payment;
          // Only the first product counts. The two defaults cover an absent list and an empty one.
          const [{ type, coverageType } = {}] = products ?? [];
          // True for "declined" or "returned", but not for "pending", which keeps the usual
          // labels.
          const isRefused = isNotPaid(status);
          // The product's own type wins if it is a known code: "Rx" shows the text for pharmacy.
          // With an unknown or absent type, the payment's `productType` is used, so "Dental" there
          // gives the text for dental. An unknown type is shown as it stands only if `productType`
          // is empty.
          return (
            <RecordCard
              rows={[
                [texts.product, nameOfCode(type || coverageType, texts, nameOfCode(productType, texts))],
                [texts.status, nameOfCode(status, texts)],
                [texts.amount, formatMoney(amountPaid)],
                [texts.paidMonths, monthsOf(payment, language)],
                [
                  isRefused ? texts.triedOn : texts.paymentDate,
                  formatDate(paymentDate, 'medium', { language }),
                ],
                [
                  isRefused ? texts.triedWith : texts.paymentMethod,
                  [paymentMethod, lastFour].filter(Boolean).join(' - '),
                ],
              ]}
              link={{
                title: texts.seeConfirmation,
                label: texts.confirmationLabel,
                // Hands over the whole record, as there may be no number to find it by.
                onPress: () => openPayment(payment),
              }}
            />
          );
        }}
      />
    </PageState>
  );
}
