/*
 * Provides the labels and notes for a cost estimate: its tabs, its total, its parts, and what to
 * say where a price is unknown.
 */
import type { EstimateResultTexts } from '../../../src/texts/estimateResults';

/**
 * Two notes keep two cases apart: ToolTip3 is for a part without any price, ToolTip4 for a price
 * that covers some of it.
 */
export const estimateResults: EstimateResultTexts = {
  provCostPgTab1: 'Cost details',
  provCostPgTab2: 'How it adds up',
  provCostPgTab3: 'Selected providers',
  provCostPgTotEstCost: 'Estimated cost:',
  errSystemFailureNa: 'No price yet',
  sosCostPgPartialCostToolTip1: 'Some parts have no price yet.',
  provCostPgProcEstmHdr: 'Estimates',
  provCostPgProcEstmHdrBlurb: 'Open a part to see what is done and what it costs.',
  provCostPgClmDetQty: 'Qty:',
  sosCostPgProcEstNa: 'No price yet',
  sosCostPgProcEstNaToolTip3: 'We don’t have a price for this. Ask the office.',
  sosCostPgProcEstNaToolTip4: 'This price covers only a part of it. The rest has no price yet.',
  lnkProvCostPgShowCostBrkdwn: 'Show cost breakdown',
  lnkProvCostPgHideCostBrkdwn: 'Hide cost breakdown',
  innEstimate: 'See the in-network estimate',
  provSelProvHdrDet: 'You chose the following provider(s) and/or location(s) for this cost estimate.',
};
