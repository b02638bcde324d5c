import type { ComponentProps } from 'react';
import { ChoosePhysician } from '@/care/physician/ChoosePhysician';
import { FoundProvider } from '@/care/provider/FoundProvider';
import { useReviewPages } from '@/care/reviews/useReviewPages';
import type { ProviderRecord } from '@/care/selectors';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { usePhysicians } from './usePhysicians';

export type Choice = ComponentProps<typeof ChoosePhysician>['choice'] & {
  /** The number on the contract of the person whose physician is being chosen. */
  personNum?: string;
} & Pick<ComponentProps<typeof FoundProvider>, 'onSaved'>;

interface PhysicianCardProps {
  provider: ProviderRecord;
  number: number;
  found: Pick<ReturnType<typeof usePhysicians>, 'isPricing' | 'reviewOf'>;
  choice: Choice;
}

/** The card of a doctor whom the member can choose as their primary care physician. */
export function PhysicianCard({ provider, number, found, choice }: PhysicianCardProps) {
  const { forVisit } = useTexts('providerSearch');
  const { navigate, layout } = useModule<CareScreens>();
  const tell = useFindCareEvent();
  const { read } = useReviewPages();
  const review = found.reviewOf(provider);
  return (
    <FoundProvider
      isOlder={layout === 'frog'}
      provider={provider}
      number={number}
      isPricing={found.isPricing}
      costNote={forVisit}
      review={review}
      onReviews={() => read(provider, review)}
      onSaved={choice.onSaved}
      onCompare={() => tell('PCP_RESULTS', 'COMPARE')}
      onPress={() =>
        navigate('providerDetails', { data: provider, enableAddPCP: true, personNum: choice.personNum })
      }
    >
      <ChoosePhysician provider={provider} choice={choice} />
    </FoundProvider>
  );
}
