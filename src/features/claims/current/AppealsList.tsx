/*
 * Lists the member's appeals by describing them in a ListVariant and leaving the work to
 * RecordList. RecordList takes the calls, filter sections and sort orders from the variant, and
 * puts the link to the statements below the records. There is no searchField, so no search bar
 * appears.
 */
import type { AppealRecord } from '@/services/member/appeals';
import { appealCalls } from '../calls/appealCalls';
import { decidedSummary } from '../list/decidedSummary';
import { StatementsLink } from '../list/StatementsLink';
import { claims } from '../state';
import type { ListVariant } from './list/ListVariant';
import { RecordList } from './list/RecordList';

const appealsVariant: ListVariant<AppealRecord> = {
  name: 'appeals',
  list: appealCalls.getAppeals,
  filterData: appealCalls.getAppealFilterDisplayData,
  keepsFilterData: true,
  file: {
    title: 'Appeals',
    request: claims.actions.actionAppealDownloadRequest,
    // The wrapper drops whatever it is called with, so the action gets no arguments.
    forget: () => claims.actions.actionAppealDownloadClear(),
  },
  sections: ['members', 'planType', 'providers', 'status'],
  sorts: ['lastUpdatedDate', 'service'],
  // Appeals are dated by appealDate, where authorizations use the date of service.
  summaryOf: appeal => decidedSummary(appeal, appeal.appealDate),
  open: (id, { navigate }) => navigate('appealDetail', { id }),
  pageEvent: ['appeals scenario', 'loading more appeals', 'load 10 more appeals'],
};

export default function AppealsList() {
  return (
    <RecordList variant={appealsVariant}>
      <StatementsLink />
    </RecordList>
  );
}
