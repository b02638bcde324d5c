import type { ClaimAppealTexts } from './claimAppeal';
import type { With } from './fill';
import type { ByKind } from './law';

interface ListTexts {
  count: With<'from' | 'to' | 'total'>;
  countOfOne: string;
  empty: string;
  emptyMessage: string;
  noneFound: string;
}

/** Claims: the list, the details of one, and the paper form for a new one. */
export interface ClaimsTexts extends ListTexts, ClaimAppealTexts {
  export: string;
  lastUpdated: string;
  serviceDate: string;
  typeOfService: string;
  noneFoundMessage: string;
  showAll: string;
  unnamedProvider: string;
  /** Replaces the amount that a member may owe. */
  noCost: string;
  unnamedService: string;
  /** The title above an error message about a search. */
  claimslist: string;
  claimSearchDesc: string;
  youMayOwe: string;
  billToExpect: With<'provider' | 'amount'>;
  /** While the plan hasn't decided what it pays. */
  billTooEarly: string;
  /** Replaces an amount that isn't known yet. */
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
  /** Before the status of a claim that is being processed or is finished. */
  claimStatusMessage: string;
  appealed: string;
  /** Open the lists of decisions. */
  seeAppeals: string;
  seeAuthorizations: string;
  /** In a list, below a claim that was denied. */
  afterRefusal: string;
  whyDenied: string;
  whyPartial: string;
  whyPartDenied: string;
  why: string;
  appealUntil: With<'date'>;
  appealEnded: With<'date'>;
  billed: string;
  discount: string;
  planPaid: string;
  /** Above the amounts that are left to pay, with the meaning of each. */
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

/** Texts that the lists and details of appeals and authorizations share. */
interface DecidedTexts extends ListTexts {
  details: string;
  /** What can be done about a denial, the deadline for it, and the text after the deadline. */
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
  /** For people who didn't come here from a decision of their own. */
  fileAnAppealUntil: With<'days'>;
  fileAnAppealUrgently: string;
  fileAnAppealSteps: string;
  fileAnAppealUrl: string;
  nonHMOfileAnAppealUrl: string;
}

export type AuthorizationsTexts = DecidedTexts;

/** The labels of filters and sort orders, and the back end's terms in lower case: "partially paid". */
export interface FilterTexts extends Readonly<Record<string, string>> {
  appeals: string;
  members: string;
  planType: string;
  planYear: string;
  providers: string;
  status: string;
}
