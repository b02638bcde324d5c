import type { UnknownAction } from 'redux';
import type { paymentStop } from '@/member/payments/whatToPay';
import type { CapturedPayment } from '@/services/member/paymentCapture';

export interface PaymentStore {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

export type PaymentOutcome =
  /**
   * The payments according to the plan, made or scheduled. They may have been sent by another tab. If there are
   * several, those without a confirmation number were refused.
   */
  | { ended: 'paid'; payments: readonly CapturedPayment[] }
  /**
   * The bank refused, perhaps with a message, or the plan did, with a status. Nothing was charged. If the payment had
   * been scheduled, it is cancelled.
   */
  | { ended: 'refused'; message?: string; status?: number; wasPlanned?: boolean }
  /** Nothing was sent. */
  | { ended: 'notPaid' }
  /**
   * There was no answer, and the plan doesn't have the payment yet, though it may still arrive. Trying again can't
   * charge the member twice.
   */
  | { ended: 'notFound' }
  /** The payment may have been made, which `resumePayment` finds out. Until then, nobody should be asked to pay. */
  | { ended: 'notKnown' }
  /** Nothing was sent, because the bills have changed since the member saw them. Somebody may have paid them. */
  | { ended: 'changed' }
  /** The scheduled payment wasn't changed: it was canceled elsewhere, or made. */
  | { ended: 'notPlanned' }
  /**
   * Nothing was sent, because the plan currently accepts no payments. `why` is the key of the text that explains this.
   */
  | { ended: 'stopped'; why: NonNullable<ReturnType<typeof paymentStop>> }
  /** Another payment is still running. */
  | { ended: 'running' }
  /** The member has signed out or opened another plan. */
  | { ended: 'void' };

/** Whether the payment may have been made, or may still arrive. */
export const isInDoubt = ({ ended }: PaymentOutcome) => ended === 'notKnown' || ended === 'notFound';
