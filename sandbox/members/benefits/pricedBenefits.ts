/*
 * Builds a short tree of the prices that members look for first: doctor visits, urgent and
 * emergency care, and medicines. Prices come from the same source as the full list, and are then
 * split by network and turned into a bare number with its type. The doctor visits are picked from
 * the overview category, while the other branches are written out here. The keys for urgent and
 * emergency care depend on whether the plan is a Medicare plan.
 */
import type { MemberBenefit } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import { type Words, words } from '../../words';
import type { KindName } from '../kindsOfCare';
import type { Plan } from '../plans';
import { networksOf, termsOf } from '../planTerms';
import { overview } from './categories';
import { valuesFor } from './prices';

type Value = NonNullable<MemberBenefit['value']>[number];

/**
 * Without a name, the label has its key and an empty text.
 */
const called = (key: string, name = '', childBenefit?: MemberBenefit[]): MemberBenefit => ({
  label: [{ key, text: name }],
  childBenefit,
});

/** The same price as in the list of benefits, with the number separate from the words. */
function inFigures(value: Value, hasDeductible: boolean): Value {
  // Only the first amount counts. Without one, price and text are empty, and the result says
  // `notcovered`.
  const told = (value.valueAmounts ?? []).map(({ value: price, valueType }) => ({
    price,
    text: [price, valueType].filter(Boolean).join(' '),
  }))[0] ?? { price: '', text: '' };
  // The sign in the price decides everything below: `20%` becomes `20` with type `percent`, and
  // `$30` becomes `30` with type `currency`. Commas stay, so `$1,500` gives `1,500`. A price with
  // neither sign counts as not covered and has no type.
  const isShare = told.price.endsWith('%');
  const isSum = told.price.startsWith('$');
  const share = hasDeductible ? 'benefitstext.deductiblecoins' : 'benefitstext.memberpayspctCoins';
  return {
    valueKeyText: [
      {
        key: isShare ? share : isSum ? 'benefitstext.copay' : 'benefitstext.notcovered',
        text: told.text,
      },
    ],
    valueAmounts: [
      {
        value: told.price.replace(/[$%]/g, ''),
        valueType: isShare ? 'percent' : isSum ? 'currency' : '',
      },
    ],
  };
}

/** The price of one kind of care in each network or tier. */
function places(plan: Plan, care: KindName, language: Language): MemberBenefit[] {
  const { contractNumber } = plan.contract;
  const networks = networksOf(contractNumber);
  // Values and networks are matched by position, so both must come in the same order. A value
  // beyond the last network counts as in network.
  return valuesFor(plan, care, language).map((value, position) => {
    const network = networks[position] ?? 'INN';
    // A deductible of 0 still counts as having one, since only a missing value is ruled out.
    const hasDeductible = termsOf(contractNumber).limits[network]?.deductible !== undefined;
    return {
      ...called(
        `benefits.groupings.${network === 'OON' ? 'out' : 'in'}.value`,
        value.valueKeyText?.[0]?.text,
      ),
      value: [inFigures(value, hasDeductible)],
    };
  });
}

/**
 * The kinds to take from the overview. Urgent and emergency care are left out because they have
 * their own branch.
 */
const DOCTORS: readonly KindName[] = ['visit', 'specialist', 'video', 'checkUp', 'lab'];
export const medicineTiers: readonly (readonly [KindName, Words])[] = [
  ['generic', words('Tier 1: generic medicine', 'Nivel 1: medicina genérica')],
  ['brand', words('Tier 2: brand-name medicine', 'Nivel 2: medicina de marca')],
  ['specialty', words('Tier 3: specialty medicine', 'Nivel 3: medicina especializada')],
];

/** The benefits that members ask about most, each with its prices by network. */
export function pricedBenefitsOf(plan: Plan, language: Language): MemberBenefit[] {
  const withPlaces = (key: string, care: KindName, name?: Words) =>
    called(key, name?.[language], places(plan, care, language));
  // The key is made from the English name, with underscores: “Lab tests and X-rays” gives
  // `lab_tests_and_x_rays`.
  const doctors = overview.groups.flatMap(({ benefits: [name], costs }) =>
    typeof costs === 'string' && name && DOCTORS.includes(costs)
      ? withPlaces(`benefits.subcategories.${name.en.toLowerCase().replace(/\W+/g, '_')}.value`, costs, name)
      : [],
  );
  const medicines = medicineTiers.map(([care, name]) => {
    // Only the first network's price is used, and both kinds of pharmacy show that same one.
    const [inNetwork] = places(plan, care, language);
    return called(
      `benefits.categories.${care}.value`,
      name[language],
      ['standardPharmacy', 'preferredPharmacy'].map(kind => ({
        ...called(`benefits.groupings.${kind}.value`),
        value: inNetwork?.value,
      })),
    );
  });
  return [
    called(overview.key, overview.name[language], [
      called(
        'benefits.categories.physician.value',
        words('Physician Services', 'Servicios médicos')[language],
        doctors,
      ),
    ]),
    plan.flags.medicare
      ? called('benefits.medicalbenefits', '', [
          called('benefits.urgentcare', '', [withPlaces('benefits.ucc', 'urgent')]),
          called('benefits.emergencycare', '', [withPlaces('benefits.erfacility', 'emergency')]),
        ])
      : called('benefits.headers.ems.value', '', [
          called('benefits.categories.ucc.value', '', [
            withPlaces('benefits.categories.ucc.value', 'urgent'),
          ]),
          called('benefits.categories.ers.value', '', [
            withPlaces('benefits.subcategories.er_facility.value', 'emergency'),
          ]),
        ]),
    called('benefits.headers.rx.value', '', medicines),
  ];
}
