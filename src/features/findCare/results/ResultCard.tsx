import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { SelectProvider } from '@/care/estimate/SelectProvider';
import { FoundProvider } from '@/care/provider/FoundProvider';
import { isSameProvider, type ProviderRecord } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import type { Results } from './useResults';

interface ResultCardProps extends Pick<ComponentProps<typeof FoundProvider>, 'onSaved'> {
  results: Results;
  provider: ProviderRecord;
  /** Shows whether it was chosen on the map beside the list. */
  marksChosen?: boolean;
}

/** Pharmacies have no page in the older generations, but for those that give infusions. */
const isShop = ({ isPharmacy, primarySpecialty }: ProviderRecord) =>
  Boolean(isPharmacy) && !primarySpecialty?.includes('Infusion');

/** A provider of the list, under the number that is on their marker too. */
export function ResultCard({ results, provider, marksChosen = false, onSaved }: ResultCardProps) {
  const { providers, from, isPricing, reviewOf, costNote, chosen, open, readReviews, grow } = results;
  const service = useSelector((root: object) => myCareTeam.read(root).searchedFor?.service);
  return (
    <FoundProvider
      provider={provider}
      number={from + providers.indexOf(provider)}
      isPricing={isPricing}
      review={reviewOf(provider)}
      costNote={costNote}
      isChosen={marksChosen && chosen.some(other => isSameProvider(other, provider))}
      onPress={grow && isShop(provider) ? undefined : () => open(provider)}
      isComparable={!grow}
      onReviews={() => readReviews(provider)}
      onSaved={onSaved}
    >
      {service ? <SelectProvider provider={provider} service={service} /> : null}
    </FoundProvider>
  );
}
