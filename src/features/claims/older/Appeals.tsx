/*
 * Describes appeals to GrowingRecordList, which gets everything particular to them from a single
 * variant: the calls for loading, the sections to filter by, the fields to sort by, the export,
 * the way to the details and the analytics events. The link to the statements goes in as a child.
 */
import type { AppealRecord } from '@/services/member/appeals';
import { appealCalls } from '../calls/appealCalls';
import { decidedSummary } from '../list/decidedSummary';
import { StatementsLink } from '../list/StatementsLink';
import { claims } from '../state';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

const { actions } = claims;

const appealsVariant: GrowingVariant<AppealRecord> = {
  name: 'appeals',
  slice: claims,
  list: appealCalls.getAppeals,
  more: appealCalls.getMoreAppeals,
  filterData: appealCalls.getAppealFilterDisplayData,
  sections: ['planYear', 'members', 'planType', 'providers', 'status'],
  sorts: ['appealDate', 'serviceDate', 'type', 'facility', 'member', 'status'],
  file: {
    title: 'Appeals',
    request: actions.actionAppealDownloadRequest,
    // The wrapper makes sure that the action is created without arguments, whatever a caller
    // passes.
    forget: () => actions.actionAppealDownloadClear(),
    event: ['appeals scenario', 'appeals download', 'downloading appeals data'],
  },
  // The appeal date becomes the main date of the card. If the appeal also has a different service
  // date, RecordCard gives that a line of its own.
  summaryOf: appeal => decidedSummary(appeal, appeal.appealDate),
  // The appeal's own id travels under the name claimId, which is the prop that AppealDetail takes.
  open: ({ id }, { navigate }) => navigate('appealDetail', { claimId: id }),
  events: {
    more: ['appeals scenario', 'loading more appeals', 'load 10 more appeals'],
    asc: ['appeals scenario', 'appeals sort', 'sorting appeals ascending'],
    desc: ['appeals scenario', 'appeals status', 'sorting appeals descending'],
    clear: ['appeals scenario', 'appeals filter clear', 'clearing appeal filter'],
  },
  choiceEvents: {
    planYear: ['appeals scenario', 'appeals list', 'showing appeals by year selected: '],
    members: ['appeals scenario', 'appeals status', 'showing appeals by members'],
    planType: ['appeals scenario', 'plan type', 'showing appeals by plan type: '],
    providers: ['appeals scenario', 'providers name', 'showing appeals by providers name'],
    status: ['appeals scenario', 'appeals status', 'showing appeals by status: '],
  },
};

export default function Appeals() {
  return (
    <GrowingRecordList variant={appealsVariant}>
      <StatementsLink />
    </GrowingRecordList>
  );
}
