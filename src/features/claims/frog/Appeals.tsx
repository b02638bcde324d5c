/*
 * Describes the list of appeals as data and hands it to `GrowingRecordList`, with a link to
 * statements as its child. The variant ties the calls that fetch appeals to the places in the
 * `claims` slice where ticked choices are kept. `GrowingTools` and `useTicks` work from a variant
 * of this kind for filtering, sorting and counted events.
 */
import type { AppealRecord } from '@/services/member/appeals';
import { StatementsLink } from '../list/StatementsLink';
import { appealCalls } from '../slice/appealCalls';
import { claims } from '../state';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

const { actions } = claims;

/**
 * Each section's `key` and `change` belong together: `useTicks` reads the choices under the one
 * and dispatches the other. A label ending in a colon and a space gets the choice added, so
 * ticking the year 2024 is counted as `showing appeals by year selected: 2024`, while the members
 * label goes out as it stands.
 */
const appealsVariant: GrowingVariant<AppealRecord> = {
  name: 'appeals',
  slice: claims,
  list: appealCalls.getAppeals,
  more: appealCalls.getMoreAppeals,
  filterData: appealCalls.getAppealFilterDisplayData,
  sections: [
    {
      name: 'planYear',
      key: 'selectedAppealYearData',
      change: actions.changeAppealSelectedYearData,
      event: ['appeals scenario', 'appeals list', 'showing appeals by year selected: '],
    },
    {
      name: 'members',
      key: 'selectedAppealMembersData',
      change: actions.changeAppealSelectedMembersData,
      event: ['appeals scenario', 'appeals status', 'showing appeals by members'],
    },
    {
      name: 'planType',
      key: 'selectedAppealPlanTypeData',
      change: actions.changeAppealSelectedPlanTypeData,
      event: ['appeals scenario', 'plan type', 'showing appeals by plan type: '],
    },
    {
      name: 'providers',
      key: 'selectedAppealProvidersData',
      change: actions.changeAppealSelectedProvidersData,
      event: ['appeals scenario', 'providers name', 'showing appeals by providers name'],
    },
    {
      name: 'status',
      key: 'selectedAppealStatusData',
      change: actions.changeAppealSelectedStatusData,
      event: ['appeals scenario', 'appeals status', 'showing appeals by status: '],
    },
  ],
  sorts: ['appealDate', 'serviceDate', 'type', 'facility', 'member', 'status'],
  file: {
    title: 'Appeals',
    request: actions.actionAppealDownloadRequest,
    // Drops any arguments, so the creator is called with none.
    forget: () => actions.actionAppealDownloadClear(),
    event: ['appeals scenario', 'appeals download', 'downloading appeals data'],
  },
  // Renames `appealDate` to `date`; the other fields pass under their own names.
  summaryOf: ({ appealDate, ...appeal }) => ({ ...appeal, date: appealDate }),
  open: ({ id }, { navigate }) => navigate('appealDetail', { claimId: id }),
  events: {
    more: ['appeals scenario', 'loading more appeals', 'load 10 more appeals'],
    asc: ['appeals scenario', 'appeals sort', 'sorting appeals ascending'],
    desc: ['appeals scenario', 'appeals status', 'sorting appeals descending'],
    clear: ['appeals scenario', 'appeals filter clear', 'clearing appeal filter'],
  },
};

export default function Appeals() {
  return (
    <GrowingRecordList variant={appealsVariant}>
      <StatementsLink />
    </GrowingRecordList>
  );
}
