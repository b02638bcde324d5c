import type { Asking as Payer } from '../answering';
import { contractOf } from '../members/openPlan';
import type { Asking } from './speech';

/**
 * A birthday and an ID card let anybody pay. What a member owes, and how it is paid, they tell nobody: helpers read it in the
 * plans that they may see.
 */
export const isGuest = (asking: Asking, payee: Payer) => payee.member !== asking.member;

/** How far a payment in the conversation has come. */
export interface Draft {
  /** Whose bill it is. */
  payee: Payer;
  contractId: string;
  /** What was open when the member was asked. */
  owed: number;
  amount?: number;
  token?: string;
  key?: string;
  /** Whether the card or account is kept for later payments, and as the preferred one. */
  keeps?: { savePayment?: boolean; defaultPayment?: boolean };
}

interface Drafts {
  draft?: Draft;
  /** Who is paid for, while it is open which of their bills. */
  payee?: Payer;
}

/** Whoever turns to another plan has left the payment for the one before. */
export const draftIn = (asking: Asking) =>
  asking.memory.get(`chat payment for ${contractOf(asking)}`, (): Drafts => ({}));
