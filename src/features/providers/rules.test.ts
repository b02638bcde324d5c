import { myCareTeam } from '@/care/state';
import { isAdultWellness, isChildWellness } from './ages';
import { getCostFlow, getCostVisibilityFlags, limitOf } from './selectors';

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

const doctor = (contractedSpecialtyCode?: string | number, more: object = {}) => ({
  provider: { contractedSpecialties: [{ contractedSpecialtyCode }], ...more },
});
const rootOf = (care: object) => ({ myCareTeam: { ...myCareTeam.initialState, ...care } });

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
  const shown = [showSpecialtyCost && 'specialist', showPcpCost && 'primary care'];
  expect(shown.filter(Boolean).join(', ')).toBe(expected);
});

const costCodesSuccess = { costCodes: { pcpCodes: [11], specialtyCodes: ['006'] } };
const noVisit = { specialistOfficeVisit: '', specialistOfficeVisitLevelTwo: '' };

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
  expect(getCostFlow(rootOf({ costCodesSuccess, ...care }))).toBe(flow);
});

test('a family’s limit needs the member’s own', () => {
  const family = { inNetworkFamilyOutOfPocket: { max: 9000 } };
  expect(limitOf(family, 'inNetworkFamilyOutOfPocket')).toBeUndefined();
  const both = { ...family, inNetworkMemberOutOfPocket: { max: 0 } };
  expect(limitOf(both, 'inNetworkFamilyOutOfPocket')).toEqual({ max: 9000 });
  expect(limitOf(null, 'outOfNetworkMemberDeductible')).toBeUndefined();
});
