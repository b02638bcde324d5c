import type { MemberBenefit } from '@/services/member/benefits';

type Test = (benefit: MemberBenefit) => boolean;
export type BenefitValue = NonNullable<MemberBenefit['value']>[number];

/** Whether a benefit has this key. It may have several, of which the first is its own. */
export const isCalled =
  (key: string): Test =>
  ({ label = [] }) =>
    label.some(name => name.key === key);

export const isFirstCalled =
  (key: string): Test =>
  ({ label }) =>
    label?.[0]?.key === key;

/** All benefits that match the tests, one for each level of the tree. */
export function benefitsAt(
  benefits: readonly MemberBenefit[] = [],
  [isWanted, ...further]: readonly Test[],
): readonly MemberBenefit[] {
  const found = isWanted ? benefits.filter(isWanted) : benefits;
  return further.length ? found.flatMap(({ childBenefit }) => benefitsAt(childBenefit, further)) : found;
}

const isInNetwork = isFirstCalled('benefits.groupings.in.value');

/** The member's prices in the plan's own network. If it has tiers, there is one for each. */
export const pricesInNetwork = (benefit: MemberBenefit) =>
  benefitsAt(benefit.childBenefit, [isInNetwork]).flatMap(({ label, value }) =>
    value?.[0] ? [{ network: label?.[0]?.text ?? '', value: value[0] }] : [],
  );
