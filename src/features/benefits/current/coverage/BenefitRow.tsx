import { LinkRow } from '@/components/buttons/LinkRow';
import type { CoveredPerson } from '@/features/spending/selectors';
import { useModule } from '@/navigation/useModule';
import { priceLine, priceOf } from '../../prices';
import type { Benefit } from '../../records';
import type { layouts } from '../../screens';

interface BenefitRowProps {
  benefit: Benefit;
  /** Whose costs the member was looking at: nobody for the whole family. */
  person: CoveredPerson | undefined;
  /** Where it belongs, for those who did not come that way. */
  category?: string;
}

/** One benefit with its price, as far as there is one. */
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
