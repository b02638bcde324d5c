/*
 * Lists bills as cards, for one contract or for all plans. The answer is first narrowed to the
 * contract, then filtered and sorted by the caller's `arrange`, and the result goes to a list that
 * starts with six entries. On wide screens the cards stand in pairs and get a heading, which
 * replaces the row for the product.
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
import type { InvoiceRecord } from '@/services/member/paymentHistory';
import type { PaymentRecordsTexts } from '@/texts/paymentRecords';
import { invoiceHistoryCalls } from '../calls/historyCalls';
import { InvoiceHistory } from '../state';
import { nameOfCode } from './codes';
import { entriesOf, type HistoryProps } from './periods';
import { RecordCard } from './RecordCard';
import { useViewBill } from './useViewBill';

/** Such as "Dental: Sample Dental", for products that the app knows. */
function headingOf({ productType = '', products }: InvoiceRecord, texts: PaymentRecordsTexts) {
  const plan = products?.[0]?.planNm ?? '';
  // Case is ignored. An unknown type such as "Vision" gives undefined, so the title is the plan
  // name alone and the icon is the one for health.
  const product = (['health', 'dental'] as const).find(known => known === productType.toLowerCase());
  return {
    icon: product === 'dental' ? 'paymentsDental' : 'paymentsHealth',
    title: [product && texts[product], plan].filter(Boolean).join(': '),
  };
}

export function PaymentsHistoryInvoices({ arrange, contractId }: HistoryProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  // Takes just one parameter, so that it can go straight into `map` below, which also passes a
  // position.
  const day = (date?: string) => formatDate(date, 'medium', { language });
  const isWide = useIsWide();
  const viewBill = useViewBill('PAYMENT_HISTORY');
  const { state, answer, retry } = useAnswer(InvoiceHistory, invoiceHistoryCalls.invoiceHistory, {});
  // Kept apart from `bills` to choose the message: a member with eight bills, none of them this
  // year, reads that the period is empty, while one without bills reads that there are none.
  const own = entriesOf(answer, contractId);
  // Periods go by the day a bill was created, not by the time it covers.
  const bills = arrange(own, ({ invoiceCreatedDt }) => invoiceCreatedDt);
  // The position in the key keeps it unique even if an invoice id is absent or repeated.
  return (
    <PageState
      state={listState(state, bills)}
      message={own.length ? texts.nothingInPeriod : texts.noBills}
      onRetry={retry}
    >
      <GrowingList
        inPairs={isWide}
        first={6}
        items={bills}
        keyOf={({ invoiceId }, position) => `${invoiceId} ${position}`}
        renderRow={bill => {
          // `as const` makes this a pair of label and value instead of an array of any length, as
          // a row needs.
          const product = [texts.product, nameOfCode(bill.productType, texts)] as const;
          return (
            <RecordCard
              heading={isWide ? headingOf(bill, texts) : undefined}
              rows={[
                [texts.invoiceDate, day(bill.invoiceCreatedDt)],
                ...(isWide ? [] : [product]),
                [
                  texts.billingPeriod,
                  [bill.billFromDt, bill.billThruDt].map(day).filter(Boolean).join(' - '),
                ],
                [texts.amount, formatMoney(bill.amount)],
                [texts.planStatus, nameOfCode(bill.contractStatus, texts)],
              ]}
              link={{ title: texts.viewBill, label: texts.viewBill, onPress: () => viewBill(bill) }}
            />
          );
        }}
      />
    </PageState>
  );
}
