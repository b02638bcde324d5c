import { eachGiven, eachSent } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AppealFilter } from './appeals';
import type { FilterChoices, FilterRequest } from './claims';
import { FIRST_PAGE, type FileExport, type Page } from './page';

const { post } = operationsOf('member');

export interface AuthorizationFilter extends AppealFilter {
  facility?: string | null;
  serviceDate?: string | null;
  searchKeyword?: string | null;
}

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

export const authorizationOperations = {
  getAuthorizationsList: post<AuthorizationFilter, Page<Record<string, unknown>>>(
    '/authappeals/authorizations?{tx}',
    listFields,
  ),
  getAuthorizationsDownload: post<AuthorizationFilter & { format: 'csv' }, FileExport>(
    '/authappeals/authorizationsExport?format={format}&{tx}',
    listFields,
  ),
  getAuthorizations: post<{ claimid: string }, Envelope<Record<string, unknown>>>(
    '/authappeals/authorizationDetails?{tx}',
    eachSent('claimid'),
  ),
  getAuthorizationsFilterDisplayData: post<FilterRequest, Envelope<FilterChoices & { members?: string[] }>>(
    '/authappeals/authorizationsFilter?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
