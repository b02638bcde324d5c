import type { With } from './fill';
/** Health savings accounts and rebates of the premium. */
export interface FinancialSummaryTexts {
  /** Followed by today's date. */
  hsaHeader: string;
  /** If the back end doesn't name the amounts. */
  balance: string;
  contributions: string;
  distributions: string;
  /** Replaces an amount that isn't known. */
  notKnown: string;
  accountNumber: string;
  status: string;
  /** What the back end's status values mean to members. */
  open: string;
  closed: string;
  accountPage: string;
  mlrTitle: string;
  /** Followed by a year. */
  year: string;
  eligible: string;
  checkBenefit: string;
  rebateFor: With<'years'>;
  rebatePage: string;
  empty: string;
  emptyMessage: string;
}
