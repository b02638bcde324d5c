/*
 * Describes the back-end calls for a member's authorizations: a filtered list, its CSV export, the
 * details of one entry and the choices for the filter. The list and the export share one table of
 * body fields, so a filter added there reaches both. The filter, record and detail types build on
 * those of the appeals, so a change to the appeals' shapes changes these too.
 */
import { eachGiven, eachSent } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type {
  AppealFilter,
  DecidedDetails,
  DecidedFilterChoices,
  DecidedServiceRecord,
  ListedDecision,
} from './appeals';
import type { FilterRequest } from './claims';
import { FIRST_PAGE, type FileExport, type Page } from './page';

const { post } = operationsOf('member');

export interface AuthorizationFilter extends AppealFilter {
  facility?: string | null;
  serviceDate?: string | null;
  searchKeyword?: string | null;
}

export interface AuthorizationRecord extends ListedDecision {
  id: string;
  certNumber?: string;
  serviceDate?: string;
  type?: string;
  facility?: string;
  status?: string;
  memberFname?: string;
  memberLname?: string;
}

/**
 * Unlike the services in an appeal's details, these aren't combined with `ServiceAmounts`.
 */
interface AuthorizationServiceRecord extends DecidedServiceRecord {
  serviceDescription?: string;
}

interface AuthorizationBreakdown {
  /**
   * Has a small "n" here but is `certNumber` in the list's records, so one key can't read both.
   */
  certnumber?: string;
  /** The back end misspells this name. */
  recievedDate?: string;
}

export type AuthorizationDetails = DecidedDetails<AuthorizationServiceRecord, AuthorizationBreakdown>;

/**
 * A new filter must be named here as well as in the type. `format` isn't, because the export puts
 * it in the URL.
 */
const listFields = {
  ...eachGiven<AuthorizationFilter>(
    null,
    'facility',
    'serviceDate',
    'status',
    'members',
    'planYear',
    'type',
    'providers',
    'sortType',
    'sortOrder',
  ),
  range: given<AuthorizationFilter>('range', FIRST_PAGE),
  ...eachGiven<AuthorizationFilter>(null, 'searchKeyword', 'dateRange'),
};

/**
 * `satisfies` checks each entry against `Operation` but keeps its own request and response types.
 * The details call takes `claimid` in lower case, where the appeals' call takes `claimId`.
 */
export const authorizationOperations = {
  getAuthorizationsList: post<AuthorizationFilter, Page<AuthorizationRecord>>(
    '/authappeals/authorizations?{tx}',
    listFields,
  ),
  getAuthorizationsDownload: post<AuthorizationFilter & { format: 'csv' }, FileExport>(
    '/authappeals/authorizationsExport?format={format}&{tx}',
    listFields,
  ),
  getAuthorizations: post<{ claimid: string }, Envelope<AuthorizationDetails>>(
    '/authappeals/authorizationDetails?{tx}',
    eachSent('claimid'),
  ),
  getAuthorizationsFilterDisplayData: post<FilterRequest, Envelope<DecidedFilterChoices>>(
    '/authappeals/authorizationsFilter?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
