import { eachGiven, eachSent } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import { FIRST_PAGE, type FileExport, type Page, type Range } from './page';

const { post } = operationsOf('member');

type Amount = string | number;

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

export interface ClaimRecord {
  id: string;
  appeal?: { receivedDateTm?: string };
  claimAppealed?: string;
  claimCharge?: Amount;
  facility?: string;
  service?: string;
  status?: string;
  type?: string;
  totalMemberResponsibility?: Amount;
  clmRecommendation?: string;
  memberFname?: string;
  memberLname?: string;
  subMemberFname?: string;
  subMemberLname?: string;
}

export interface ClaimsPage extends Page<ClaimRecord> {
  annualSummary?: unknown;
}

export interface ClaimServiceRecord {
  claimServiceDateStart?: string;
  claimServiceDateEnd?: string;
  serviceProvider?: string;
  serviceType?: string;
  procedureCd?: string;
  procedureCdDesc?: string;
  procSensitiveCode?: string;
  remarks?: string;
  coinsurancePercentage?: Amount;
  providerBilled?: Amount;
  serviceCalveraVaskaPaid?: Amount;
  serviceMemberDiscount?: Amount;
  totalCoinsAmt?: Amount;
  totalCopayAmt?: Amount;
  totalDeductAmt?: Amount;
  totalMemberResponsibility?: Amount;
  totalNonCoveredAmt?: Amount;
  totalNotCoveredAmt?: Amount;
  brandDrugDiffAmt?: Amount;
}

export interface ClaimDetails {
  claimDetails: {
    claimNb: string;
    status?: string;
    diagnosisDescription?: string;
    providerName?: string;
    svcFromDt?: string;
    svcThroughDt?: string;
    [field: string]: unknown;
  };
  services: ClaimServiceRecord[];
  claimPaid?: unknown;
}

export interface FilterRequest {
  partyId?: string | null;
  transactionId?: string | null;
}

/** What the lists of claims, appeals and authorizations can be filtered by. */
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
    exportFields,
  ),
  getClaimDetails: post<{ claimid: string; encoded?: string | null }, Envelope<ClaimDetails>>(
    '/claims/claimDetails?{tx}',
    eachSent('claimid', 'encoded'),
  ),
  getFilterDisplayData: post<FilterRequest, Envelope<ClaimFilterChoices>>(
    '/claims/claimsFilter?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
