import type { UnknownAction } from 'redux';
import type { paymentStop } from '@/member/payments/whatToPay';
import type { CapturedPayment } from '@/services/member/paymentCapture';

export interface PaymentStore {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

export type PaymentOutcome =
  /**
   * With what the plan says of each payment, made or planned. It may be one that another tab has sent; of several, one
   * without a confirmation number was refused.
   */
  | { ended: 'paid'; payments: readonly CapturedPayment[] }
  /**
   * The bank said no, perhaps in words of its own, or the plan did, with a status. Nothing was charged. One that had been
   * planned is gone with that.
   */
  | { ended: 'refused'; message?: string; status?: number; wasPlanned?: boolean }
  /** Nothing was sent. */
  | { ended: 'notPaid' }
  /** No answer came, and the plan has no such payment yet. It may still arrive. Trying again can't pay twice. */
  | { ended: 'notFound' }
  /** It may have been paid: `resumePayment` finds out. Nobody should be asked to pay meanwhile. */
  | { ended: 'notKnown' }
  /** Nothing was sent: the bills are not what the member saw, perhaps because somebody has paid them. */
  | { ended: 'changed' }
  /** Nothing was sent: the plan takes no payment now. `why` names the text that says so. */
  | { ended: 'stopped'; why: NonNullable<ReturnType<typeof paymentStop>> }
  /** Another payment is on its way. */
  | { ended: 'running' }
  /** The member has signed out, or looks at another plan. */
  | { ended: 'void' };
