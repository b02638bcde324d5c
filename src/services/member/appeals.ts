import { eachChosen, eachGiven, eachSent } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { Amount, FilterChoices, FilterRequest, ServiceAmounts } from './claims';
import { FIRST_PAGE, type FileExport, type Page, type Range } from './page';

const { post } = operationsOf('member');

export interface AppealFilter {
  providers?: string[] | null;
  planYear?: string[] | null;
  status?: string[] | null;
  type?: string[] | null;
  range?: Range;
  sortType?: string | null;
  sortOrder?: string | null;
  members?: string[] | null;
  dateRange?: string[] | null;
}

export interface DecidedFilterChoices extends FilterChoices {
  members?: string[];
}

/** What a list says about the decision. Some back ends have it only in the details. */
export interface ListedDecision {
  /** The care, in the member's language, such as "MRI of the knee". Without it, the list names the provider. */
  serviceDescription?: string;
  serviceDecision?: string;
  /** The reason, in the member's language. */
  statusReason?: string;
}

export interface AppealRecord extends ListedDecision {
  id: string;
  appealNumber?: string;
  claimNumber?: string;
  /** The day on which the plan received the appeal. */
  appealDate?: string;
  serviceDate?: string;
  type?: string;
  facility?: string;
  status?: string;
  memberFname?: string;
  memberLname?: string;
}

/** A service that an appeal or authorization is about. */
export interface DecidedServiceRecord {
  serviceDateStart?: string;
  serviceDateEnd?: string;
  serviceProvider?: string;
  serviceType?: string;
  procedureCd?: string;
  procedureCdDesc?: string;
  procSensitiveCode?: string;
  serviceRemarks?: string;
  serviceRequested?: Amount;
  serviceApproved?: Amount;
  serviceDenied?: Amount;
  serviceDecision?: string;
}

/** The details of an appeal or authorization. */
export interface DecidedDetails<Service, Breakdown> {
  id: string;
  status?: string;
  /** The reason for the decision, in the member's language. */
  statusReason?: string;
  /** The last day to ask for a review of a refusal: by the plan or, after an appeal, by an independent reviewer. */
  appealDeadline?: string;
  type?: string;
  facility?: string;
  primaryDiagnosisCode?: { code?: string; description?: string };
  user?: { firstName?: string; lastName?: string; memberId?: string };
  breakdown?: Breakdown;
  services?: Service[];
}

interface AppealBreakdown {
  appealNumber?: string;
  claimNumber?: string;
  receivedDate?: string;
  decisionDate?: string;
}

export type AppealDetails = DecidedDetails<DecidedServiceRecord & ServiceAmounts, AppealBreakdown>;

export interface AppealAttachment {
  docName: string;
  docType: string;
  docUrl?: string;
  docCategory: string;
  encodedContent: string;
}

/** The member's objection to a denied claim. */
export interface AppealCase {
  memberDetails: { firstName: string; lastName: string; productName: string; contractNumber: string };
  type: string;
  claimNumber: string;
  generalComments: string;
  serviceStartDate: string;
  attachmentDetails: AppealAttachment[];
}

const listFields = {
  ...eachGiven<AppealFilter>(null, 'providers', 'planYear', 'status', 'type'),
  range: given<AppealFilter>('range', FIRST_PAGE),
  ...eachGiven<AppealFilter>(null, 'sortType', 'sortOrder', 'members'),
};

export const appealOperations = {
  getAppeals: post<AppealFilter, Page<AppealRecord>>('/authappeals/appeals?{tx}', {
    ...listFields,
    ...eachGiven<AppealFilter>(null, 'dateRange'),
  }),
  getOlderAppeals: post<AppealFilter, Page<AppealRecord>>('/authappeals/appeals?{tx}', listFields),
  getAppealDownload: post<AppealFilter & { format: 'csv' }, FileExport>(
    '/authappeals/appealsExport?format={format}&{tx}',
    { ...listFields, ...eachChosen<AppealFilter>('dateRange') },
  ),
  getAppealDetails: post<{ claimId: string }, Envelope<AppealDetails>>(
    '/authappeals/appealDetails?{tx}',
    eachSent('claimId'),
  ),
  getAppealFilterDisplayData: post<FilterRequest, Envelope<DecidedFilterChoices>>(
    '/authappeals/appealsFilter?{tx}',
    'request',
  ),
  getSubmitAppeal: post<{ caseDetails: [{ case: AppealCase }] }, unknown>(
    '/authappeals/submitAppeal?{tx}',
    ({ caseDetails }) => ({
      caseDetails: caseDetails.map(({ case: appeal }) => ({
        case: {
          ...appeal,
          intakeDetails: { channel: 'NUV', originalReqRecvTime: new Date().toISOString() },
        },
      })),
    }),
  ),
} satisfies Record<string, Operation>;
