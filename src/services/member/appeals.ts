import { eachGiven, eachSent } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { FilterChoices, FilterRequest } from './claims';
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
  intakeDetails: { channel: string; originalReqRecvTime: string };
  type: string;
  claimNumber: string;
  generalComments: string;
  serviceStartDate: string;
  attachmentDetails: AppealAttachment[];
}

const olderListFields = {
  ...eachGiven<AppealFilter>(null, 'providers', 'planYear', 'status', 'type'),
  range: given<AppealFilter>('range', FIRST_PAGE),
  ...eachGiven<AppealFilter>(null, 'sortType', 'sortOrder'),
};
const exportFields = { ...olderListFields, ...eachGiven<AppealFilter>(null, 'members') };

export const appealOperations = {
  getAppeals: post<AppealFilter, Page<Record<string, unknown>>>('/authappeals/appeals?{tx}', {
    ...exportFields,
    ...eachGiven<AppealFilter>(null, 'dateRange'),
  }),
  getOlderAppeals: post<AppealFilter, Page<Record<string, unknown>>>(
    '/authappeals/appeals?{tx}',
    olderListFields,
  ),
  getAppealDownload: post<AppealFilter & { format: 'csv' }, FileExport>(
    '/authappeals/appealsExport?format={format}&{tx}',
    exportFields,
  ),
  getAppealDetails: post<{ claimId: string }, Envelope<Record<string, unknown>>>(
    '/authappeals/appealDetails?{tx}',
    eachSent('claimId'),
  ),
  getAppealFilterDisplayData: post<FilterRequest, Envelope<FilterChoices & { members?: string[] }>>(
    '/authappeals/appealsFilter?{tx}',
    'request',
  ),
  getSubmitAppeal: post<{ caseDetails: [{ case: AppealCase }] }, unknown>(
    '/authappeals/submitAppeal?{tx}',
    eachSent('caseDetails'),
  ),
} satisfies Record<string, Operation>;
