import type { ChatPaymentRecord } from '@/services/chat/templates';
import type { ChatPaymentTexts } from '@/texts/assistantPayments';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import type { TemplateProps } from '../Template';
import { MiniTable, MiniTableBlock, MiniTableLine } from '../table/MiniTable';

const MOST = 5;
/** The time after a date. The date itself may contain spaces. */
const TIME = / \d{1,2}:.*/;

type Row = readonly [title: string, value: string | null | undefined];

/**
 * Rows without a value are left out, but empty texts are shown. The original amount is only shown if part of it was
 * refunded.
 */
function rowsOf(payment: ChatPaymentRecord, text: (key: keyof ChatPaymentTexts) => string): Row[] {
  const { pymtReceivedDt, confirmationNumber, paymentAmount, amountRefunded, paymentStatus } = payment;
  const rows: Row[] = [
    [text('pymtReceivedDt'), pymtReceivedDt?.replace(TIME, '')],
    [text('confirmationNumber'), confirmationNumber],
    [text(amountRefunded ? 'originalPaymentAmount' : 'paymentAmount'), paymentAmount],
    [text('amountRefunded'), amountRefunded],
    [text('paymentStatus'), paymentStatus],
  ];
  return payment.text ? [[payment.text, ''], ...rows] : rows;
}

/** Past payments, as sent by the assistant. */
export default function PaymentHistory({ message }: TemplateProps<'paymentHistory'>) {
  const text = useChatText();
  const { data, maxDisplay } = message.metaInfo ?? {};
  const payments = listed(data).slice(0, (maxDisplay ?? MOST) + 1);
  return (
    <MiniTable title={`${text('paymentHistoryTableHeader')}: `}>
      {payments.map((payment, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: payments may have no numbers, and their order never changes
        <MiniTableBlock key={position}>
          {rowsOf(payment, text).map(([title, value]) =>
            value === null || value === undefined ? null : (
              <MiniTableLine key={title} title={title} value={String(value)} />
            ),
          )}
        </MiniTableBlock>
      ))}
    </MiniTable>
  );
}
