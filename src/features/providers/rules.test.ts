/*
 * Pins down, mostly as tables of cases, the rules that provider pages rely on: ages, costs,
 * limits, opening hours and the keys of reviews. The tests of costs build a root state on top of
 * the real initial one, and the others pass plain data straight to the functions. The opening
 * hours take the current time as an argument, so the results don't depend on when the tests run.
 */
import { countedOf } from '@/care/costs/AccumulatorChart';
import { openStatus } from '@/care/provider/openStatus';
import { reviewKeysOf } from '@/care/reviews/reviewKeys';
import { myCareTeam } from '@/care/state';
import { isAdultWellness, isChildWellness } from './ages';
import { NO_ANSWERS, placeOf } from './rating/answers';
import { getCostFlow, getCostVisibilityFlags, limitOf } from './selectors';

// The line lies between 18 and 19: a range that ends at 18 is for children only, one that starts
// at 19 is for grown-ups only, and 5 to 65 touches both. Spanish wording has to give the same
// results.
test.each([
  ['Infant - 18 years', false, true],
  ['All ages', true, true],
  ['19 years - 64 years', true, false],
  ['5 years - 65 years', true, true],
  ['de 5 a 12 años', false, true],
  ['de 19 a 64 años', true, false],
  ['Todas las edades', true, true],
])('"%s": grown-ups %s, children %s', (ages, adults, children) => {
  expect([isAdultWellness(ages), isChildWellness(ages)]).toEqual([adults, children]);
});

/**
 * Builds a provider with a single specialty. Further fields land beside the specialties, and
 * without an argument the specialty is there but has no code.
 */
const doctor = (contractedSpecialtyCode?: string | number, more: object = {}) => ({
  provider: { contractedSpecialties: [{ contractedSpecialtyCode }], ...more },
});
/**
 * Replaces whole entries of the initial state and doesn't merge inside them, so a case must give
 * each entry in full.
 */
const rootOf = (care: object) => ({ myCareTeam: { ...myCareTeam.initialState, ...care } });

// Codes arrive as text or as numbers. One code can count as both kinds, as "210" does, and an
// unknown or missing code counts as neither, even with `useEps` on.
test.each([
  ['002', false, 'specialist'],
  [2, true, 'primary care'],
  ['210', true, 'specialist, primary care'],
  ['195', true, 'specialist'],
  ['XYZ', false, ''],
  [undefined, true, ''],
])('the specialty %p, with costs %s, is priced as: %s', (code, useEps, expected) => {
  const root = rootOf({ providerDetailsSuccess: doctor(code), findCareInitSuccess: { data: { useEps } } });
  const { showSpecialtyCost, showPcpCost } = getCostVisibilityFlags(root);
  // The specialist comes first here, so the expected texts have to name the two kinds in that
  // order.
  const shown = [showSpecialtyCost && 'specialist', showPcpCost && 'primary care'];
  expect(shown.filter(Boolean).join(', ')).toBe(expected);
});

/**
 * The code 11 is a number here but text in the cases below, so a match has to bridge the two
 * types.
 */
const costCodesSuccess = { costCodes: { pcpCodes: [11], specialtyCodes: ['006'] } };
const noVisit = { specialistOfficeVisit: '', specialistOfficeVisitLevelTwo: '' };

// The specialist's flow turns on the cost details. Before they arrive it is "common", and once
// they are there without a price it is "previouslyNon". A price for the programme makes it
// "common" again for a provider who lists that programme. A dental plan outweighs the specialty:
// the doctor with code 11 is "common" in the first case and "previouslyNon" there.
test.each<[string, object, string]>([
  ['a primary care doctor', { providerDetailsSuccess: doctor('11') }, 'common'],
  ['a specialist before the answer', { providerDetailsSuccess: doctor('006') }, 'common'],
  [
    'a specialist without a price',
    { providerDetailsSuccess: doctor('006'), postCostDetailsSuccess: noVisit },
    'previouslyNon',
  ],
  [
    'a specialist with a price of the programme alone',
    {
      providerDetailsSuccess: doctor('006', { programList: [{ programCode: 'ele' }] }),
      postCostDetailsSuccess: { ...noVisit, specialistOfficeVisitVCSP: '$20' },
    },
    'common',
  ],
  [
    'a dental plan',
    {
      providerDetailsSuccess: doctor('11'),
      findCareInitSuccess: { data: { flags: { isDentalOnly: true } } },
    },
    'previouslyNon',
  ],
  ['a search for a procedure', { actionEpsFindCareRequest: { searchTerm: { type: 'procedure' } } }, 'triage'],
  ['nothing known', { costCodesSuccess: null }, 'previouslyNon'],
])('costs of %s', (_case, care, flow) => {
  // The case is spread last, so it can override the shared codes, as the last one does with null.
  expect(getCostFlow(rootOf({ costCodesSuccess, ...care }))).toBe(flow);
});

// What counts is that the member's own limit exists, not its size: a maximum of 0 is enough to
// bring back the family's 9000. Missing data gives undefined instead of an error.
test('a family’s limit needs the member’s own', () => {
  const family = { inNetworkFamilyOutOfPocket: { max: 9000 } };
  expect(limitOf(family, 'inNetworkFamilyOutOfPocket')).toBeUndefined();
  const both = { ...family, inNetworkMemberOutOfPocket: { max: 0 } };
  expect(limitOf(both, 'inNetworkFamilyOutOfPocket')).toEqual({ max: 9000 });
  expect(limitOf(null, 'outOfNetworkMemberDeductible')).toBeUndefined();
});

/**
 * Only two days have hours, one named in English and one in Spanish. After Wednesday the next
 * opening is therefore Monday.
 */
const week = (begins: string, ends: string) => [
  { dayOfWeek: 'Monday', beginHour: begins, endHour: ends },
  { dayOfWeek: 'miércoles', beginHour: begins, endHour: ends },
];
/** A Wednesday. */
const at = (hour: number, minute = 0) => new Date(2026, 11, 23, hour, minute);

// The closing time itself is already closed: 16:59 is open and 17:00 isn't. Hour 25 rolls over to
// Thursday at 1:00, which still belongs to Wednesday's hours until 2:00 AM. Midnight as the end
// means the end of the day, and 12:00 AM to 11:59 PM counts as open all day. Hours that can't be
// read give undefined, so they aren't reported as closed.
test.each([
  ['within the hours', week('8:30 AM', '5:00 PM'), at(16, 59), { is: 'openUntil', time: '5:00 PM' }],
  ['as it closes', week('8:30 AM', '5:00 PM'), at(17), { is: 'closedUntil', day: 'Monday', time: '8:30 AM' }],
  ['before it opens', week('8:30 AM', '5:00 PM'), at(8), { is: 'opensToday', time: '8:30 AM' }],
  ['with hours of the day to 24', week('09:00', '18:30'), at(18, 15), { is: 'openUntil', time: '18:30' }],
  ['day and night', week('12:00 AM', '11:59 PM'), at(3), { is: 'openAllDay' }],
  ['until midnight', week('8:00 AM', '12:00 AM'), at(23), { is: 'openUntil', time: '12:00 AM' }],
  ['past midnight', week('8:00 PM', '2:00 AM'), at(24 + 1), { is: 'openUntil', time: '2:00 AM' }],
  ['when nobody can read the hours', week('early', 'late'), at(12), undefined],
  ['without hours', null, at(12), undefined],
])('%s', (_case, officeHours, now, expected) => {
  expect(openStatus({ officeHours }, now)).toEqual(expected);
});

// The first holiday is the current Wednesday, so noon counts as closed and Monday is next. The
// second is the following Monday, so after closing on Wednesday the search has to skip it and
// reach the Wednesday after.
test.each([
  ['2026-12-23', at(12), 'Monday'],
  ['2026-12-28', at(18), 'miércoles'],
])('nobody is there on the holiday %s', (holiday, now, day) => {
  const opening = { officeHours: week('8:30 AM', '5:00 PM'), closedOn: [holiday] };
  expect(openStatus(opening, now)).toEqual({ is: 'closedUntil', day, time: '8:30 AM' });
});

// The first bar is cut to the limit and the second gets what is left: 700 of 1000 leaves 300 of
// the 500. A limit of 0 is a real limit, whereas a missing one cuts nothing. Missing bars count as
// 0.
test.each([
  [{ max: 1000, firstBar: 1200, secondBar: 300 }, [1000, 0]],
  [{ max: 1000, firstBar: 1000, secondBar: 50 }, [1000, 0]],
  [{ max: 1000, firstBar: 700, secondBar: 500 }, [700, 300]],
  [{ max: 0, firstBar: 0, secondBar: 50 }, [0, 0]],
  [{ firstBar: 200, secondBar: 50 }, [200, 50]],
  [{}, [0, 0]],
])('of a cost no more counts than the limit leaves: %j', (bar, expected) => {
  expect(countedOf(bar)).toEqual(expected);
});

// The plan and product codes change their names on the way from the provider to the review keys.
// An association key in the third argument wins over the provider's own keys, so 7, KX and H give
// way to C, A and B. The matching ignores other fields of the result.
test('reviews are asked for under the keys of the directory only where they are kept there', () => {
  const provider = {
    ostrelaProviderMasterIdentifier: 'M1',
    providerFivePartKeys: { providerNumber: '7', providerPlanCode: 'KX', providerProductCode: 'H' },
  };
  const keys = { providerNumber: '7', planCode: 'KX', productId: 'H' };
  expect(reviewKeysOf(provider, 'FALSE')).toMatchObject({ ...keys, ostrelaProviderMasterIdentifier: 'M1' });
  expect(reviewKeysOf(provider, '')).toMatchObject({ ...keys, ostrelaProviderMasterIdentifier: null });
  const ostrelAssociationKey = { planCode: 'A', productIdentifier: 'B', planProviderIdentifier: 'C' };
  expect(reviewKeysOf(provider, 'FALSE', { providerInfo: { ostrelAssociationKey } })).toMatchObject({
    planCode: 'A',
    productId: 'B',
    providerNumber: 'C',
  });
});

// Keys include the section, so "visit/staff" and "office/staff" hold separate answers although the
// question has the same id. A listed choice is stored under its bare id, and any other choice has
// no key. No additional question starts out answered.
test('a review has room for each yes or no, for stars by section, and for two choices', () => {
  const place = (section: string, id: string, answerType: string) => placeOf(section, { id, answerType });
  expect(place('visit', 'onTime', 'boolean')).not.toBe(place('visit', 'isClean', 'boolean'));
  expect(NO_ANSWERS.more).toEqual({});
  expect(place('visit', 'purposeOfVisit', 'choice')).toBeDefined();
  expect(place('visit', 'howCameYou', 'choice')).toBeUndefined();
  expect(place('visit', 'staff', 'rate')).not.toBe(place('office', 'staff', 'rate'));
});
