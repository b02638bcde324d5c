/*
 * These tests pin down how the care team's rules treat incomplete records: each builds a small
 * root state or bare record, passes it to a helper and compares the result. Missing data must mean
 * no right and no delegate, not an error.
 */
import { getDelegateCount, getfriendsFamily, isFacility, mayEdit } from '@/care/careTeam';
import { myCareTeam } from '@/care/state';

/**
 * Lays the given fields over the slice's initial state, so a test names just what it is about.
 */
const rootOf = (care: object) => ({ myCareTeam: { ...myCareTeam.initialState, ...care } });

test.each<[unknown, boolean]>([
  [{ data: { rules: { managePcp: 'edit' } } }, true],
  [{ data: { rules: { managePcp: 'view' } } }, false],
  [{ data: { rules: null } }, false],
  [{ data: null }, false],
  [null, false],
])('%j lets the doctor be changed: %s', (careTeamInitSuccess, may) => {
  expect(mayEdit(rootOf({ careTeamInitSuccess }), 'managePcp')).toBe(may);
});

test('only who may still edit counts as a delegate, also in a team without a list', () => {
  const friendsAndFamily = [
    { privacySettings: 'edit' },
    { privacySettings: 'edit', status: 'Expired' },
    { privacySettings: 'edit', expirationDate: '2020-01-31' },
    { privacySettings: 'view' },
    {},
  ];
  // One of five: the others have expired by status or by date, can only view, or have no access
  // set.
  expect(getDelegateCount(rootOf({ careTeamSuccess: { data: { friendsAndFamily } } }))).toBe(1);
  expect(getDelegateCount(rootOf({ careTeamSuccess: { data: { friendsAndFamily: null } } }))).toBe(0);
});

test('records that lack fields are shown as far as they go', () => {
  expect(
    getfriendsFamily({ firstName: 'Bo', middleName: '', lastName: 'Lee', privacySettings: 'view' }),
  ).toEqual(expect.objectContaining({ name: 'Bo Lee', access: 'View', relation: '' }));
  // The provider type alone isn't enough: without a detail type, the second record is no facility.
  expect(
    [{ providerType: '03', providerDetailTypeNm: 'FACILITY' }, { providerType: '03' }].map(isFacility),
  ).toEqual([true, false]);
});
