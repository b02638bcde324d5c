/*
 * Runs getNoticeFacts against a real store filled by the same actions for search, flags and plan,
 * one combination per case. The comparison is partial: facts that a case leaves out are not
 * checked, while one written as undefined must be undefined.
 */
import { storeForTest } from '@/app/storeForTest';
import type { Wanted } from '@/care/search/wanted';
import { myCareTeam } from '@/care/state';
import { dashboard } from '@/member/dashboard';
import type { MemberFlags } from '@/services/member/configuration';
import type { FindCareFlag } from '@/services/member/findCareStart';
import { getNoticeFacts } from './noticeFacts';

/**
 * Both codes are needed. The case with category 03 alone is neither urgent nor given a care
 * center.
 */
const EMERGENCY_ROOM = { categoryCode: '03', subCategoryCode: '303' };
const CARE_CENTERS = { isZerozuzPCP: true, isMyVaskaConnectedCare: true };

interface Case {
  wanted: Omit<Wanted, 'title'>;
  title?: string;
  flags?: MemberFlags;
  known?: Partial<Record<FindCareFlag, boolean>>;
  contractStatus?: string;
  facts: Partial<ReturnType<typeof getNoticeFacts>>;
}

// Category 05 is urgent through its title alone, since the code also compares the label. The two
// Medicare cases differ just in `isDsnp`, which shows that Medicare by itself doesn't rule out
// video visits.
test.each<Case>([
  { wanted: { categoryCode: '01' }, facts: { isUrgent: false, isSeenByVideo: true } },
  { wanted: { categoryCode: '11' }, facts: { isUrgent: true, needsNoReferral: true, careCenter: undefined } },
  {
    wanted: { categoryCode: '05' },
    title: 'Urgent Care Centers/Walk-In Clinics',
    facts: { isUrgent: true },
  },
  { wanted: { categoryCode: '03' }, flags: CARE_CENTERS, facts: { isUrgent: false, careCenter: undefined } },
  {
    wanted: EMERGENCY_ROOM,
    flags: CARE_CENTERS,
    facts: { isUrgent: true, hasOwnEmergencyRoom: true, careCenter: 'emergency' },
  },
  {
    wanted: EMERGENCY_ROOM,
    flags: CARE_CENTERS,
    contractStatus: 'PRE',
    facts: { hasOwnEmergencyRoom: true, careCenter: undefined },
  },
  {
    wanted: { categoryCode: '02' },
    flags: CARE_CENTERS,
    facts: { careCenter: 'specialist', needsNoReferral: false },
  },
  { wanted: { categoryCode: '12' }, facts: { mayBeInCrisis: true } },
  { wanted: { categoryCode: '01' }, known: { isMedicare: true }, facts: { isSeenByVideo: true } },
  {
    wanted: { categoryCode: '01' },
    known: { isMedicare: true, isDsnp: true },
    facts: { isSeenByVideo: false },
  },
])('%o', ({ wanted, title = 'Care', flags = {}, known = {}, contractStatus, facts }) => {
  // A fresh store per case keeps flags and searches from leaking into the next one.
  const { store } = storeForTest(() => ({ ok: true, status: 200 }));
  store.dispatch(myCareTeam.actions.beginSearch({ title, ...wanted }));
  store.dispatch(myCareTeam.actions.actionFindCareInitSuccess({ data: { flags: known } }));
  store.dispatch(dashboard.actions.getConfigSuccess({ contractStatus, flags, data: {} }));
  expect(getNoticeFacts(store.getState())).toMatchObject(facts);
});
