import { useSelector } from 'react-redux';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import type { Creator } from '@/slices/actions';
import { wasTaken } from '../rules/confirmation';
import { payment } from '../state';

/** Sends receipts for the payment on the confirmation page. Success is only reported after they have been sent. */
export function useReceipt<Items>(creator: Creator<Items, unknown>, succeeded: () => void, refused?: string) {
  const texts = useTexts('payments');
  const paid = useSelector((root: object) => payment.read(root).confirmationData);
  const words = {
    sent: texts.receiptSent,
    refused: refused ?? texts.receiptNotSent,
    unknown: texts.receiptNotKnown,
  };
  const { state, order } = useSending(creator, { isWritten: false, words, succeeded });
  return {
    paid,
    payments: paid?.payments?.filter(wasTaken) ?? [],
    problem: state === 'refused' || state === 'unknown' ? words[state] : undefined,
    /** A receipt to another address counts as a new one. */
    send: order,
  };
}
