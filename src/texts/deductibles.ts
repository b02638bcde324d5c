import type { With } from './fill';
import type { ByKind } from './law';

/** How much is left until a limit is reached. */
interface WayTexts {
  left: With<'amount'>;
  met: string;
}

/** One of the plan's limits: its meaning, and how far the member is from it. */
interface LimitTexts extends WayTexts {
  title: string;
  meaning: string;
  /** For members with Medicare. */
  meaningMedicare: string;
  /** For a limit that the family reaches together. */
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
  /** For plans that also have a limit for each tier. */
  careInAllTiers: string;
  careOutOfNetwork: string;
  oneMonth: string;
  threeMonths: string;
  year: string;
  graph: string;
  table: string;
  /** Above the graph. */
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

/** How much of the plan's limits the member has used, and how much is left. */
export interface DeductiblesTexts extends BreakdownTexts, PaidTexts {
  deductible: LimitTexts;
  outOfPocket: LimitTexts;
  /** For supplement plans: Medicare itself leaves little to pay. */
  noneInSupplement: string;
  /** Medicine from the pharmacy doesn't count towards the maximum of a Medicare plan. */
  medicinesStay: string;
  /** Shown once the deductible is met. */
  yourShare: With<'share'>;
  family: string;
  /** Above the amounts. */
  spendingOf: With<'name'>;
  spendingOfFamily: string;
  spendingYours: string;
  network: string;
  inNetwork: string;
  outOfNetwork: string;
  tierOne: string;
  tierTwo: string;
  preferredNetwork: string;
  updated: With<'date'>;
  planYear: With<'from' | 'to'>;
  /** Follows the amount spent. "[amount]" is the limit. */
  spentOf: With<'amount'>;
  notKnown: string;
  empty: string;
  emptyMessage: string;
  /** The same for a plan that has ended. */
  ended: string;
  endedMessage: string;

  visits: string;
  visitsFor: With<'name'>;
  visitsNote: string;
  visitsOf: With<'used' | 'allowed'>;
  visitsAYear: With<'allowed'>;
  visitsWithoutLimit: With<'used'>;
  noVisits: string;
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
