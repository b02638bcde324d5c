import type { UnknownAction } from '@reduxjs/toolkit';
import type { CapturedPayment } from '@/services/member/paymentCapture';

export interface PaymentStore {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

export type PaymentOutcome =
  /** With what the plan says of each payment, made or planned. It may be one that another tab has sent. */
  | { ended: 'paid'; payments: readonly CapturedPayment[] }
  /** The bank or the plan said no, perhaps in words of its own. Nothing was charged. */
  | { ended: 'refused'; message?: string }
  /** No answer came, and the plan has no such payment. Trying again can't pay twice. */
  | { ended: 'notPaid' }
  /** It may have been paid: `resumePayment` finds out. Nobody should be asked to pay meanwhile. */
  | { ended: 'notKnown' }
  /** Another payment is on its way. */
  | { ended: 'running' }
  /** The member has signed out, or looks at another plan. */
  | { ended: 'void' };
