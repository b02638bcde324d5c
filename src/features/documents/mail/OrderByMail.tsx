import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { type SendingState, useSending } from '@/components/form/useSending';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type { Creator } from '@/slices/actions';
import { useMailingAddresses } from './useMailingAddresses';

interface OrderByMailProps<Order> {
  title: string;
  /** The action that sends the order. */
  creator: Creator<Order, unknown>;
  /** Returns the order, or undefined if something is missing. */
  orderOf: () => Order | undefined;
  onSent?: () => void;
  /** Use `outlined` if the page has a quicker way to get the same document. */
  kind?: 'main' | 'outlined';
}

/** Orders documents only once, and only to an address that the member can see. Shows the result. */
export function OrderByMail<Order>({
  title,
  creator,
  orderOf,
  onSent,
  kind = 'main',
}: OrderByMailProps<Order>) {
  const { mailed, mailFailed, mailUnknown, onlyMemberOrders } = useTexts('documentAndForms');
  const isLooking = useSelector(mayOnlyLook);
  const { addresses } = useMailingAddresses();
  const words = { sent: mailed, refused: mailFailed, unknown: mailUnknown };
  const sending = useSending(creator, {
    isWritten: false,
    words,
    succeeded: onSent,
  });
  const news = (words as Partial<Record<SendingState, string>>)[sending.state];

  const send = () => {
    const order = orderOf();
    return order && sending.order(order);
  };
  if (isLooking) return <AppText variant="note">{onlyMemberOrders}</AppText>;
  if (!addresses.length) return null;
  return (
    <>
      {news ? (
        <MessageBanner level={sending.state === 'sent' ? 'success' : 'error'}>{news}</MessageBanner>
      ) : null}
      {sending.state === 'sent' ? null : <AppButton kind={kind} goesOn title={title} onPress={send} />}
    </>
  );
}
