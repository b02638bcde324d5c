import { useSelector } from 'react-redux';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { Creator } from '@/slices/actions';
import { wasTaken } from '../rules/receipt';
import { payment } from '../state';

/** Sends receipts, and goes back to the confirmation once they have left. */
export function useReceipt<Items>(creator: Creator<Items, unknown>, notification: string) {
  const texts = useTexts('payments');
  const { pop } = useModule();
  const paid = useSelector((root: object) => payment.read(root).confirmationData);
  const words = { sent: notification, refused: texts.receiptNotSent, unknown: texts.receiptNotKnown };
  const { state, send, findOut } = useSending(creator, {
    isWritten: false,
    words,
    succeeded: () => pop({ notification }),
  });
  return {
    paid,
    payments: paid?.payments?.filter(wasTaken) ?? [],
    problem: state === 'refused' || state === 'unknown' ? words[state] : undefined,
    // The same receipt leaves again under the same number.
    send: (items: Items) => (state === 'unknown' ? findOut() : send(items)),
  };
}
