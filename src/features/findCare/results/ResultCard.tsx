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
  /** On a map its card need not say that it was chosen there. */
  marksChosen?: boolean;
}

/** A provider of the list, under the number that is on their marker too. */
export function ResultCard({ results, provider, marksChosen = true, onSaved }: ResultCardProps) {
  const { providers, from, isPricing, reviewOf, costNote, chosen, open, readReviews } = results;
  const service = useSelector((root: object) => myCareTeam.read(root).searchedFor?.service);
  return (
    <FoundProvider
      provider={provider}
      number={from + providers.indexOf(provider)}
      isPricing={isPricing}
      review={reviewOf(provider)}
      costNote={costNote}
      isChosen={marksChosen && chosen.some(other => isSameProvider(other, provider))}
      onPress={() => open(provider)}
      onReviews={() => readReviews(provider)}
      onSaved={onSaved}
    >
      {service ? <SelectProvider provider={provider} service={service} /> : null}
    </FoundProvider>
  );
}
