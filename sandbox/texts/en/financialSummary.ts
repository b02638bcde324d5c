/*
 * Labels a member's health savings account and the premium money that may come back, including the
 * wording for when there is no account.
 */
import type { FinancialSummaryTexts } from '../../../src/texts/financialSummary';

/**
 * hsaHeader ends in a comma because more text is meant to follow it. [years] must be filled in
 * before rebateFor is shown.
 */
export const financialSummary: FinancialSummaryTexts = {
  hsaHeader: 'Health savings account,',
  balance: 'Available balance',
  contributions: 'Paid in this year',
  distributions: 'Taken out this year',
  notKnown: 'Not known right now',
  accountNumber: 'Account number',
  status: 'Status',
  open: 'Open',
  closed: 'Closed',
  accountPage: 'Manage your account',
  mlrTitle: 'Money back from your premium',
  year: 'Plan year',
  eligible: 'You may get a part of your premium back.',
  checkBenefit: 'Your employer tells you how it is paid.',
  rebateFor:
    'We spent less of your premium on care than planned, so you may get a part of it back for [years].',
  rebatePage: 'See your rebates',
  empty: 'No health savings yet',
  emptyMessage:
    'Some plans come with an account for health costs, free of tax. Once you have one, you will see its balance here.',
};
