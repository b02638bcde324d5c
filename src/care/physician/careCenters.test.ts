import { dashboard } from '@/member/dashboard';
import { myCareTeam } from '../state';
import { losesCareCenters } from './careCenters';

const rootWith = (flags: object, isMyVaska?: boolean) => ({
  dashboard: { ...dashboard.initialState, config: { flags, data: {} } },
  myCareTeam: { ...myCareTeam.initialState, findCareInitSuccess: { data: { flags: { isMyVaska } } } },
});
const elsewhere = { physicianGroupAffiliations: [{ displayName: 'Harbor Family Practice' }] };
const atCenter = { physicianGroupAffiliations: [{ displayName: 'ZEROZUZ Care Center' }] };

test.each<[object, boolean | undefined, object, boolean, 'older'?]>([
  [{}, true, elsewhere, false],
  [{ isZerozuzPCP: true }, false, elsewhere, false],
  [{ isZerozuzPCP: true }, true, elsewhere, true],
  // The start of finding care, which also says so, couldn't be loaded.
  [{ isZerozuzPCP: true, isMyVaska: true }, undefined, elsewhere, true],
  [{ isZerozuzPCP: true, isMyVaskaConnectedCare: true }, false, {}, true],
  [{ isZerozuzPCP: true }, true, atCenter, false],
  [{ isZerozuzPCP: true }, true, elsewhere, false, 'older'],
])('with %j, in the plan of the centers: %s, %j costs the member their centers: %s', (...row) => {
  const [flags, isMyVaska, provider, loses, generation] = row;
  expect(losesCareCenters(rootWith(flags, isMyVaska), provider, generation === 'older')).toBe(loses);
});
