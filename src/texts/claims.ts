import type { ClaimAppealTexts } from './claimAppeal';
import type { With } from './fill';
import type { ByKind } from './law';

interface ListTexts {
  /** With the places and the number of the records in place of "[from]", "[to]" and "[total]". */
  count: With<'from' | 'to' | 'total'>;
  countOfOne: string;
  empty: string;
  emptyMessage: string;
  noneFound: string;
}

/** Claims: their list, one of them, and the paper form for a new one. */
export interface ClaimsTexts extends ListTexts, ClaimAppealTexts {
  export: string;
  lastUpdated: string;
  serviceDate: string;
  typeOfService: string;
  noneFoundMessage: string;
  showAll: string;
  unnamedProvider: string;
  /** In place of what a member may owe. */
  noCost: string;
  unnamedService: string;
  /** Above what is wrong with a search. */
  claimslist: string;
  claimSearchDesc: string;
  youMayOwe: string;
  /** With who sends the bill and its sum in place of "[provider]" and "[amount]". */
  billToExpect: With<'provider' | 'amount'>;
  /** While the plan hasn't decided what it pays. */
  billTooEarly: string;
  /** In place of an amount that nobody knows yet. */
  pending: string;

  savings: string;
  youHaveSaved: string;
  youHaveSaved2: string;
  youHaveSaved3: string;
  dentalClaimsHeader: string;
  dentalClaimsDesc: string;
  dentalClaimsDesc1: string;
  navigateToDentalClaims: string;
  healthStatements: string;
  healthStatementsNote: string;

  details: string;
  claimNumber: With<'number'>;
  /** Before the status of a claim that is on its way or done. */
  claimStatusMessage: string;
  appealed: string;
  /** Lead to the lists of what was decided. */
  seeAppeals: string;
  seeAuthorizations: string;
  /** In a list, under one that was denied. */
  afterRefusal: string;
  whyDenied: string;
  whyPartial: string;
  why: string;
  /** With the last day in place of "[date]". */
  appealUntil: With<'date'>;
  appealEnded: With<'date'>;
  billed: string;
  discount: string;
  planPaid: string;
  /** Over the parts that are left to pay, and what each of them means. */
  whyLeft: string;
  meaning: Readonly<Record<'deductible' | 'copay' | 'coinsurance' | 'notCovered', string>>;
  deductible: string;
  copay: string;
  coinsurance: string;
  notCovered: string;
  brandDifference: string;
  overview: string;
  services: string;
  noServices: string;
  nothingToPay: string;
  procedure: string;
  date: string;
  remarks: string;
  pharmacyCoupon: string;
  pharmacyAmountApplied: string;
  couponTotal: string;
  oversight: string;
  downloadAppeal: string;
  appealClaim: string;
  askQuestion: string;

  submitAClaim: string;
  submitAClaimText: string;
  submitAClaimSteps: string;
  downloadForm: string;
  submitAClaimUrl: string;
  submitAClaimUrlHMO: string;
}

/** What the lists and details of appeals and of authorizations have in common. */
interface DecidedTexts extends ListTexts {
  details: string;
  /** What can be done about one that was denied; until when, and once that day is past. */
  afterDenial: ByKind;
  until: With<'date'>;
  tooLate: With<'date'>;
  number: string;
  received: string;
  requested: string;
  approved: string;
  denied: string;
  decision: string;
  description: string;
}

export interface AppealsTexts extends DecidedTexts {
  claimNumber: string;
  decided: string;

  fileAnAppeal: string;
  fileAnAppealText: string;
  /** For somebody who hasn't come from a decision of their own. */
  fileAnAppealUntil: With<'days'>;
  fileAnAppealUrgently: string;
  fileAnAppealSteps: string;
  fileAnAppealUrl: string;
  nonHMOfileAnAppealUrl: string;
}

export type AuthorizationsTexts = DecidedTexts;

/** The names of what lists are filtered and sorted by, and the back end's words in small letters: "partially paid". */
export interface FilterTexts extends Readonly<Record<string, string>> {
  appeals: string;
  members: string;
  planType: string;
  planYear: string;
  providers: string;
  status: string;
}
