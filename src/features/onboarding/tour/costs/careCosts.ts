import { formatPrice } from '@/format/money';
import type { Benefits, MemberBenefit } from '@/services/member/benefits';
import { unboxYourPlan } from '../../state';
import { type BenefitValue, benefitsAt, isCalled, isFirstCalled, pricesInNetwork } from './benefitTree';

const getBenefits = (root: object) => unboxYourPlan.read(root).exploreMyPlanInitData?.data?.benefits;

/** Such as "$60" or "20%". Null if the plan names no price. */
export function costOf({ valueAmounts: [amount] = [] }: BenefitValue) {
  if (!amount?.value) return null;
  if (amount.valueType === 'percent') return `${amount.value}%`;
  return amount.valueType === 'currency' ? formatPrice(amount.value) : null;
}

/** The plan's words for the price, such as "$60 copay". */
export const wordsOf = ({ valueKeyText }: BenefitValue) => valueKeyText?.[0]?.text ?? null;

const SHARES = [
  'benefitstext.memberpayspctCoins',
  'benefitstext.copay',
  'benefitstext.deductiblecopay',
  'benefitstext.deductiblecoins',
];
const SHARES_AND_MOST = [...SHARES, 'benefitstext.ostrelcmaxpayment'];

/** The price of one kind of care. Null if the plan names none, undefined until its benefits have loaded. */
const costAt =
  (
    [category, kind, place]: readonly [string, string, string],
    counted: readonly string[],
    tell: (value: BenefitValue) => string | null,
  ) =>
  (root: object) => {
    const benefits = getBenefits(root)?.memberBenefit;
    if (!benefits?.length) return undefined;
    const prices = benefitsAt(benefits, [isCalled(category), isCalled(kind), isFirstCalled(place)]).flatMap(
      benefit => [
        ...(benefit.value?.slice(0, 1) ?? []),
        ...pricesInNetwork(benefit).map(({ value }) => value),
      ],
    );
    const told = prices
      .filter(({ valueKeyText }) => counted.includes(valueKeyText?.[0]?.key ?? ''))
      .flatMap(value => tell(value) ?? []);
    return told.at(-1) ?? null;
  };

const URGENT = 'benefits.categories.ucc.value';
const EMERGENCY = 'benefits.categories.ers.value';
const EMERGENCY_ROOM = 'benefits.subcategories.er_facility.value';
const EMERGENCIES = 'benefits.headers.ems.value';
const MEDICARE = 'benefits.medicalbenefits';

export const getAfterDeductibleER = costAt([EMERGENCIES, URGENT, URGENT], SHARES_AND_MOST, costOf);
export const getEmergencyRoomValue = costAt([EMERGENCIES, EMERGENCY, EMERGENCY_ROOM], SHARES, costOf);
export const getAfterDeductibleMedicareER = costAt(
  [MEDICARE, 'benefits.urgentcare', 'benefits.ucc'],
  SHARES_AND_MOST,
  wordsOf,
);
export const getEmergencyRoomMedicareValue = costAt(
  [MEDICARE, 'benefits.emergencycare', 'benefits.erfacility'],
  SHARES,
  wordsOf,
);

/** Part of the text in plans that only name a maximum. */
const MOST = 'OSTRELC';

/** The in-network prices of urgent care and emergency rooms, with the plan's words for them. */
export function urgentCareMapper({ memberBenefit }: Partial<Benefits>) {
  const pricesAt = (kind: string, place: string) =>
    benefitsAt(memberBenefit, [EMERGENCIES, kind, place].map(isFirstCalled))
      .flatMap(pricesInNetwork)
      .flatMap(({ value }) => {
        const cost = costOf(value);
        return cost ? { cost, text: wordsOf(value) } : [];
      });
  const isMost = ({ cost, text }: { cost: string; text: string | null }) =>
    cost.startsWith('$') && text?.includes(MOST);
  const urgent = pricesAt(URGENT, URGENT);
  const last = urgent.at(-1);
  const emergency = pricesAt(EMERGENCY, EMERGENCY_ROOM).at(-1);
  return {
    uccCost: (last && isMost(last) ? last.text : last?.cost) ?? null,
    uccText: urgent.findLast(price => !isMost(price))?.text ?? null,
    emergencyCost: emergency?.cost ?? null,
    emergencyText: emergency?.text ?? null,
  };
}

/**
 * The prices of urgent care and emergency rooms, such as "$60 copay", whatever format the plan's benefits have.
 * Undefined if unknown.
 */
export function getCareCosts(root: object) {
  const { uccCost, uccText, emergencyCost, emergencyText } = urgentCareMapper(getBenefits(root) ?? {});
  return {
    urgentCare: uccText || uccCost || getAfterDeductibleER(root) || getAfterDeductibleMedicareER(root),
    emergencyRoom:
      emergencyText || emergencyCost || getEmergencyRoomValue(root) || getEmergencyRoomMedicareValue(root),
  };
}

const isNamed =
  (...names: string[]) =>
  ({ label }: Pick<MemberBenefit, 'label'>) =>
    names.includes(label?.[0]?.text ?? '');

export const isVisits = isNamed('Physician Services', 'Servicios médicos');
export const isQuenlar = isNamed('Quenlar PCP', 'Médico de Cabecera Quenlar');

/** The price of a doctor's visit in the plan's Quenlar programme. */
export function getQuenlarPCP(root: object) {
  const benefits = getBenefits(root)?.memberBenefit;
  if (!benefits?.length) return undefined;
  const told = benefitsAt(benefits, [isFirstCalled('benefits.headers.os.value'), isVisits, isQuenlar])
    .flatMap(pricesInNetwork)
    .flatMap(({ value }) => {
      const [amount] = value.valueAmounts ?? [];
      return wordsOf(value) || (amount?.valueType === 'currency' ? `$ ${amount.value}` : []);
    });
  return told.at(-1) ?? null;
}
