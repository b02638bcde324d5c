import type { MemberBenefit } from '@/services/member/benefits';

/** What care costs in one network or tier. */
interface BenefitValue {
  network: string;
  amount: string;
}

/** A category of benefits, one benefit, or the same care in another place: each may hold others. */
export interface Benefit {
  key: string;
  label: string;
  webMessage: readonly string[];
  toolTip: readonly string[];
  childBenefit: readonly Benefit[];
  value: readonly BenefitValue[];
  /** A category that is told in papers of the plan. */
  pdfPage: boolean;
  /** Teeth, or eyes, that are looked after at any age, not only while children grow. */
  isAdultDental?: boolean;
  /** Left out where the plan doesn't tell. */
  countsTowardMaximum?: boolean;
}

/** The back end's name for the first category says nothing to members. */
const BETTER_NAMES: Readonly<Record<string, string>> = {
  'Benefits and Coverage': 'Overview',
  'Beneficios y cobertura': 'Resumen',
};

const textsOf = (entries: readonly { text?: string }[] = []) => entries.flatMap(({ text }) => text || []);

export function mapBenefit(benefit: MemberBenefit): Benefit {
  const { key = '', text = '' } = benefit.label?.[0] ?? {};
  return {
    key,
    label: BETTER_NAMES[text] ?? text,
    webMessage: textsOf(benefit.webMessage),
    toolTip: textsOf(benefit.toolTip),
    childBenefit: (benefit.childBenefit ?? []).map(mapBenefit),
    value: (benefit.value ?? []).map(({ valueKeyText, valueAmounts = [] }) => ({
      network: textsOf(valueKeyText).join(' '),
      amount: valueAmounts
        .map(({ value, valueType }) => [value, valueType].filter(Boolean).join(' '))
        .join(', '),
    })),
    pdfPage: benefit.pdfPage ?? false,
    ...(benefit.isAdultDental ? { isAdultDental: true } : {}),
    countsTowardMaximum: benefit.countsTowardMaximum,
  };
}

/** Whether there is anything to say about a benefit, at any depth. */
export const checkIt = ({ webMessage, value, childBenefit }: Benefit): boolean =>
  webMessage.length > 0 || value.length > 0 || childBenefit.some(checkIt);
