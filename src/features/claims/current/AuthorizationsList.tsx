/*
 * Lists the member's authorizations by describing them in a ListVariant that RecordList carries
 * out. The calls load the records and filter options, the file actions serve the export, and
 * summaryOf turns a record into what a row shows. Unlike appeals, this list can be searched, and
 * it doesn't set keepsFilterData, so its filter options aren't marked as kept for the run of the
 * app.
 */
import type { AuthorizationRecord } from '@/services/member/authorizations';
import { authorizationCalls } from '../calls/authorizationCalls';
import { decidedSummary } from '../list/decidedSummary';
import { StatementsLink } from '../list/StatementsLink';
import { claims } from '../state';
import type { ListVariant } from './list/ListVariant';
import { RecordList } from './list/RecordList';

const authorizationsVariant: ListVariant<AuthorizationRecord> = {
  name: 'authorizations',
  list: authorizationCalls.getAuthorizationsList,
  filterData: authorizationCalls.getAuthorizationsFilterDisplayData,
  file: {
    title: 'Authorizations',
    request: claims.actions.actionAuthorizationsDownloadRequest,
    // Called without arguments, whatever the caller passes.
    forget: () => claims.actions.actionAuthorizationsDownloadClear(),
  },
  sections: ['members', 'planType', 'providers', 'status'],
  sorts: ['lastUpdatedDate', 'service'],
  searchField: 'searchKeyword',
  // The date of service is the one shown in the row.
  summaryOf: authorization => decidedSummary(authorization, authorization.serviceDate),
  open: (id, { navigate }) => navigate('authorizationsDetail', { id }),
  pageEvent: ['Authorizations scenario', 'loading more Authorizations', 'load 10 more Authorizations'],
};

export default function AuthorizationsList() {
  return (
    <RecordList variant={authorizationsVariant}>
      <StatementsLink />
    </RecordList>
  );
}
