import { LinkRow } from '@/components/buttons/LinkRow';
import type { CoveredPerson } from '@/features/spending/selectors';
import { useModule } from '@/navigation/useModule';
import { priceLine, priceOf } from '../../prices';
import type { Benefit } from '../../records';
import type { layouts } from '../../screens';

interface BenefitRowProps {
  benefit: Benefit;
  /** The person whose costs were shown, or undefined for the whole family. */
  person: CoveredPerson | undefined;
  /** The category of the benefit, for members who didn't open it from there. */
  category?: string;
}

/** A benefit with its price, if it has one. */
export function BenefitRow({ benefit, person, category }: BenefitRowProps) {
  const { navigate } = useModule<typeof layouts.frognew>();
  const price = priceOf(benefit);
  const cost = price && priceLine(price);
  return (
    <LinkRow
      title={benefit.label}
      note={[category, cost].filter(Boolean).join(' · ')}
      onPress={() => navigate('coverageDetail', { benefit, person })}
    />
  );
}
