import type { MemberBenefit } from '@/services/member/benefits';

/** The price of care in one network or tier. */
interface BenefitValue {
  network: string;
  amount: string;
}

/** A category, a benefit, or the same care in another place. Each can contain others. */
export interface Benefit {
  key: string;
  label: string;
  webMessage: readonly string[];
  toolTip: readonly string[];
  childBenefit: readonly Benefit[];
  value: readonly BenefitValue[];
  /** The plan describes this category in documents. */
  pdfPage: boolean;
  /** Dental or vision care for all ages, not only for children. */
  isAdultDental?: boolean;
  /** Undefined if the plan doesn't say. */
  countsTowardMaximum?: boolean;
}

/** A clearer name for the first category than the back end's. */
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

/** Whether a benefit, or any nested in it, has content to show. */
export const checkIt = ({ webMessage, value, childBenefit }: Benefit): boolean =>
  webMessage.length > 0 || value.length > 0 || childBenefit.some(checkIt);
