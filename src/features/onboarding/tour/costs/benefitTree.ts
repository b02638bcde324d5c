import type { MemberBenefit } from '@/services/member/benefits';

type Test = (benefit: MemberBenefit) => boolean;
export type BenefitValue = NonNullable<MemberBenefit['value']>[number];

/** A benefit may go by several names; the first one is its own. */
export const isCalled =
  (key: string): Test =>
  ({ label = [] }) =>
    label.some(name => name.key === key);

export const isFirstCalled =
  (key: string): Test =>
  ({ label }) =>
    label?.[0]?.key === key;

/** All that stand at the end of a way down the tree. */
export function benefitsAt(
  benefits: readonly MemberBenefit[] = [],
  [isWanted, ...further]: readonly Test[],
): readonly MemberBenefit[] {
  const found = isWanted ? benefits.filter(isWanted) : benefits;
  return further.length ? found.flatMap(({ childBenefit }) => benefitsAt(childBenefit, further)) : found;
}

const isInNetwork = isFirstCalled('benefits.groupings.in.value');

/** What the member pays with doctors of the plan's own network: where it has tiers, one value for each. */
export const pricesInNetwork = (benefit: MemberBenefit) =>
  benefitsAt(benefit.childBenefit, [isInNetwork]).flatMap(({ label, value }) =>
    value?.[0] ? [{ network: label?.[0]?.text ?? '', value: value[0] }] : [],
  );
