import type { ChatPaymentRecord } from '@/services/chat/templates';
import type { ChatPaymentTexts } from '@/texts/assistantPayments';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import type { TemplateProps } from '../Template';
import { MiniTable, MiniTableBlock, MiniTableLine } from '../table/MiniTable';

const MOST = 5;
/** What may follow a date, which may have blanks of its own. */
const TIME = / \d{1,2}:.*/;

type Row = readonly [title: string, value: string | null | undefined];

/** What has no value has no row; an empty value keeps its own. The first amount shows only once some of it came back. */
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

/** Past payments, as the assistant wrote them down. */
export default function PaymentHistory({ message }: TemplateProps<'paymentHistory'>) {
  const text = useChatText();
  const { data, maxDisplay } = message.metaInfo ?? {};
  const payments = listed(data).slice(0, (maxDisplay ?? MOST) + 1);
  return (
    <MiniTable title={`${text('paymentHistoryTableHeader')}: `}>
      {payments.map((payment, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: payments may lack their numbers, and never move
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
