import type { With } from './fill';
import type { ByKind } from './law';

/** How far it is to a limit. */
interface WayTexts {
  /** With the amount in place of "[amount]". */
  left: With<'amount'>;
  met: string;
}

/** A limit of the plan: what it means, and how far the member is from it. */
interface LimitTexts extends WayTexts {
  title: string;
  meaning: string;
  /** For members with Medicare. */
  meaningMedicare: string;
  /** For the limit that a family reaches together. */
  ofFamily: WayTexts;
  /** The plan has no such limit. */
  none: string;
}

/** How the spending has grown over the year, and what it was for. */
interface BreakdownTexts {
  spentThisYear: string;
  spentThisMonth: string;
  claimsThisYear: string;
  costs: string;
  deductibleCosts: string;
  outOfPocketCosts: string;
  careInNetwork: string;
  /** Where the plan has a limit for each tier too. */
  careInAllTiers: string;
  careOutOfNetwork: string;
  oneMonth: string;
  threeMonths: string;
  year: string;
  graph: string;
  table: string;
  /** Above the graph, with "[from]", "[to]" and "[date]" filled in. */
  course: With<'from' | 'to' | 'date'>;
  nothingSpent: string;
  deductibleNoData: string;
  tableTitle: string;
  reversedClaimBanner: string;
  date: string;
  amountSpent: string;
  yearlyCumulative: string;
  deductibleMet: string;
  oopMet: string;
  byService: string;
  overTheYear: string;
  openClaim: string;
}

/** The older pages. */
interface PaidTexts {
  deductiblesLegacyHeader: string;
  yourDeductible: string;
  yourOutOfPocket: string;
  familyDeductible: string;
  familyOutOfPocket: string;
  limit: string;
  paid: string;
  remaining: string;
}

/** One of the pages about medicines. */
export interface PharmacyPage {
  label: string;
  sections: readonly { title: string; text: string }[];
}

/** What the member has spent of the plan's limits, and what is left. */
export interface DeductiblesTexts extends BreakdownTexts, PaidTexts {
  deductible: LimitTexts;
  outOfPocket: LimitTexts;
  /** Medicare itself leaves little to pay there. */
  noneInSupplement: string;
  /** Medicine from the pharmacy doesn't count toward the maximum of a Medicare plan. */
  medicinesStay: string;
  /** After the deductible is met: the member's part in place of "[share]". */
  yourShare: With<'share'>;
  family: string;
  /** Above the amounts, with the name in place of "[name]". */
  spendingOf: With<'name'>;
  spendingOfFamily: string;
  spendingYours: string;
  network: string;
  inNetwork: string;
  outOfNetwork: string;
  tierOne: string;
  tierTwo: string;
  preferredNetwork: string;
  /** With the day in place of "[date]". */
  updated: With<'date'>;
  /** The first and the last day, in place of "[from]" and "[to]". */
  planYear: With<'from' | 'to'>;
  /** After the amount spent: the limit in place of "[amount]". */
  spentOf: With<'amount'>;
  notKnown: string;
  empty: string;
  emptyMessage: string;
  /** The same for a plan that is over. */
  ended: string;
  endedMessage: string;

  visits: string;
  visitsFor: With<'name'>;
  visitsNote: string;
  /** With both numbers: "[used]" and "[allowed]". */
  visitsOf: With<'used' | 'allowed'>;
  visitsWithoutLimit: With<'used'>;
  noVisitsLeft: string;

  byMonth: string;
  byMonthNote: string;
  viewClaims: string;
  viewBenefits: string;
  planDocuments: string;
  plansInfoNote: string;
  plansInfoNoteDesc: string;
  pharmacySpending: string;
  pharmacyPages: ByKind<readonly PharmacyPage[]>;
}
