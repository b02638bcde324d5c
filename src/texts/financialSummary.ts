import type { With } from './fill';
/** Health savings accounts and rebates of the premium. */
export interface FinancialSummaryTexts {
  /** Before today's date. */
  hsaHeader: string;
  /** Where the back end does not name the amounts. */
  balance: string;
  contributions: string;
  distributions: string;
  /** In place of an amount. */
  notKnown: string;
  accountNumber: string;
  status: string;
  /** What the back end's words for the status mean to members. */
  open: string;
  closed: string;
  accountPage: string;
  mlrTitle: string;
  /** Before a year. */
  year: string;
  eligible: string;
  checkBenefit: string;
  /** With the years in place of "[years]". */
  rebateFor: With<'years'>;
  rebatePage: string;
  empty: string;
  emptyMessage: string;
}
