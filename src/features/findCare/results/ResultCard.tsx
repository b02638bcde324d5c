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
  /** Highlights the provider if it is selected on the map next to the list. */
  marksChosen?: boolean;
}

/** In the older generations, pharmacies have no page, except for those that give infusions. */
const isShop = ({ isPharmacy, primarySpecialty }: ProviderRecord) =>
  Boolean(isPharmacy) && !primarySpecialty?.includes('Infusion');

/** A provider in the list, with the same number as on the map. */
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
