import { eachChosen, eachGiven, eachSent } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import { FIRST_PAGE, type FileExport, type Page, type Range } from './page';

const { post } = operationsOf('member');

export type Amount = string | number;

export interface ClaimFilter {
  planYear?: string[];
  type?: string[];
  providers?: string[];
  range?: Range;
  sortType?: string;
  sortOrder?: string;
  search?: string;
  claimAppealed?: string | string[];
  status?: string[];
  dateRange?: string[];
  members?: string[];
}

/** These have a picture and a colour. Others are shown as they are. */
export type ClaimStatus =
  | 'Open'
  | 'Pending'
  | 'Processed'
  | 'Partially Paid'
  | 'Denied'
  | 'Reversed'
  | 'Void'
  | 'Closed'
  | (string & {});

export interface ClaimRecord {
  id: string;
  appeal?: { receivedDateTm?: string };
  claimAppealed?: string;
  claimCharge?: Amount;
  /** The care, in the member's language. Without it, the list names the provider. */
  serviceDescription?: string;
  facility?: string;
  /** The date of the care. */
  service?: string;
  status?: ClaimStatus;
  type?: string;
  totalMemberResponsibility?: Amount;
  /** The same amount from the older platform. */
  yourCost?: Amount;
  clmRecommendation?: string;
  memberFname?: string;
  memberLname?: string;
  subMemberFname?: string;
  subMemberLname?: string;
}

export interface ClaimsPage extends Page<ClaimRecord> {
  /** How much the plan's prices have saved the member this year. */
  annualSummary?: { annualSavings?: Amount };
}

/** Who pays how much for a service. */
export interface ServiceAmounts {
  coinsurancePercentage?: Amount;
  providerBilled?: Amount;
  serviceCalveraVaskaPaid?: Amount;
  serviceMemberDiscount?: Amount;
  totalCoinsAmt?: Amount;
  totalCopayAmt?: Amount;
  totalDeductAmt?: Amount;
  totalMemberResponsibility?: Amount;
  totalNotCoveredAmt?: Amount;
}

export interface ClaimServiceRecord extends ServiceAmounts {
  claimServiceDateStart?: string;
  claimServiceDateEnd?: string;
  serviceProvider?: string;
  serviceType?: string;
  procedureCd?: string;
  procedureCdDesc?: string;
  procSensitiveCode?: string;
  remarks?: string;
  totalNonCoveredAmt?: Amount;
  brandDrugDiffAmt?: Amount;
}

export interface ClaimDetails {
  claimDetails: {
    claimNb: string;
    status?: ClaimStatus;
    /** The reason for the decision on the claim, in the member's language. */
    statusReason?: string;
    type?: string;
    diagnosisDescription?: string;
    providerName?: string;
    memberFname?: string;
    memberLname?: string;
    svcFromDt?: string;
    svcThroughDt?: string;
    /** "Y" if there is an appeal. */
    claimAppealed?: string;
    /** The last day to appeal. */
    appealDeadline?: string;
  };
  services: ClaimServiceRecord[];
  claimPaid?: ClaimPaid;
  pharmacyCoupons?: { amountApplied?: Amount }[];
}

/** The totals over all services of a claim. */
export interface ClaimPaid {
  providerBilled?: Amount;
  memberDiscount?: Amount;
  calveraVaskaPaid?: Amount;
  totalDeductAmt?: Amount;
  totalCopayAmt?: Amount;
  totalCoinsAmt?: Amount;
  totalNotCoveredAmt?: Amount;
  totalMemberResponsibility?: Amount;
}

export interface FilterRequest {
  partyId?: string | null;
  transactionId?: string | null;
}

/** The available filters for the lists of claims, appeals and authorizations. */
export interface FilterChoices {
  planYear?: string[];
  type?: string[];
  providers?: string[];
  status?: string[];
}

interface Counted {
  name: string;
  count: number;
}

export interface ClaimFilterChoices extends FilterChoices {
  appeals?: string[];
  membersWithCount?: Counted[];
  providersWithCount?: Counted[];
  typesWithCount?: Counted[];
}

const APPEALED = 'Claims Appealed';

const exportFields = {
  ...eachGiven<ClaimFilter>('', 'planYear', 'type', 'providers'),
  range: given<ClaimFilter>('range', FIRST_PAGE),
  ...eachGiven<ClaimFilter>('', 'sortType', 'sortOrder'),
  searchKeyword: given<ClaimFilter>('search', ''),
  search: given<ClaimFilter>('search', ''),
  claimAppealed: ({ claimAppealed }: ClaimFilter) => ([claimAppealed].flat().includes(APPEALED) ? 'Y' : ''),
  status: given<ClaimFilter>('status', ''),
};

export const claimOperations = {
  getClaimsList: post<ClaimFilter, ClaimsPage>('/claims/?{tx}', {
    ...exportFields,
    ...eachGiven<ClaimFilter>(null, 'dateRange', 'members'),
  }),
  getClaimDownload: post<ClaimFilter & { format: 'csv' }, FileExport>(
    '/claims/claimsExport?format={format}&{tx}',
    { ...exportFields, ...eachChosen<ClaimFilter>('dateRange', 'members') },
  ),
  getClaimDetails: post<{ claimid: string | null; encoded?: string | null }, Envelope<ClaimDetails>>(
    '/claims/claimDetails?{tx}',
    eachSent('claimid', 'encoded'),
  ),
  getFilterDisplayData: post<FilterRequest, Envelope<ClaimFilterChoices>>(
    '/claims/claimsFilter?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
