import type { Asking as Payer } from '../answering';
import { contractOf } from '../members/openPlan';
import type { Asking } from './speech';

/**
 * Guests may pay for anybody whose ID number and birthday they know, but aren't told what that person owes or how it is
 * paid. Helpers can see this in the plans that they have access to.
 */
export const isGuest = (asking: Asking, payee: Payer) => payee.member !== asking.member;

/** The state of a payment in the conversation. */
export interface Draft {
  /** Whose bill it is. */
  payee: Payer;
  contractId: string;
  /** What was due when the member was asked. */
  owed: number;
  /** The same without payments that are already scheduled. */
  toPay: number;
  amount?: number;
  token?: string;
  key?: string;
  /** Whether to save the card or account for later payments, and whether to prefer it. */
  keeps?: { savePayment?: boolean; defaultPayment?: boolean };
}

interface Drafts {
  draft?: Draft;
  /** Whose bills they are, while the member hasn't chosen one of them yet. */
  payee?: Payer;
}

/** Each plan has its own draft, so a member who opens another plan leaves this payment behind. */
export const draftIn = (asking: Asking) =>
  asking.memory.get(`chat payment for ${contractOf(asking)}`, (): Drafts => ({}));
