/*
 * Draws the doctor cards for both result lists. Each record is used in two forms: the matched
 * doctor for judging the wishes, and the result of providerMapList for the card, the details page
 * and the map. The growth props go straight to GrowingList; AllMatches passes them, and
 * BestMatches leaves them out.
 */
import Navigation from 'lucide-react-native/icons/navigation';
import type { ComponentProps } from 'react';
import { FoundProvider } from '@/care/provider/FoundProvider';
import { visitsOf } from '@/care/provider/marks';
import { SuggestEdit } from '@/care/provider/SuggestEdit';
import { useReviewPages } from '@/care/reviews/useReviewPages';
import { useReviews } from '@/care/search/useReviews';
import { providerMapList } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { GrowingList } from '@/components/lists/GrowingList';
import { handleMaps } from '@/components/outside/handleMaps';
import { useIsWide } from '@/components/page/useIsWide';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import { useIsOlder } from '../useIsOlder';
import { WishList } from '../WishList';
import { Fits } from './Fits';
import { useJudge } from './useJudge';

const count = (action: string, label: string) => sendEvent('Find Doctor Match scenario', action, label);

interface MatchListProps
  extends Pick<ComponentProps<typeof FoundProvider>, 'onSaved'>,
    Pick<ComponentProps<typeof GrowingList>, 'total' | 'first' | 'onMore' | 'busy' | 'hasFailed'> {
  doctors: readonly MatchedProvider[];
}

/** A list of doctors with the wishes that they meet. */
export function MatchList({ doctors, onSaved, ...growth }: MatchListProps) {
  const { getDirections } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const isOlder = useIsOlder();
  // The hooks run here for the whole list, because card is a plain function called for each row,
  // where hooks aren't allowed. The functions that they return are then applied to single doctors.
  const judge = useJudge();
  const reviewOf = useReviews(doctors);
  const reviewPages = useReviewPages();

  const card = (doctor: MatchedProvider) => {
    const provider = providerMapList(doctor);
    // Judged once and used twice, for the count in Fits and for the WishList under it, so the two
    // can't disagree.
    const wishes = judge(doctor);
    return (
      <FoundProvider
        provider={provider}
        isPricing={false}
        isComparable={!isOlder}
        aside={<Fits wishes={wishes} />}
        review={reviewOf(provider)}
        onReviews={() => reviewPages.read(provider, reviewOf(provider))}
        onPress={() => navigate('providerDetails', { data: provider })}
        onSaved={onSaved}
        onBook={() => count('Doctor Appointment', 'User selects to Book Appoinment with Doctor')}
      >
        {wishes.length ? <WishList wishes={wishes} /> : null}
        {isOlder ? <SuggestEdit on="card" provider={provider} /> : null}
        {provider.addressLine1 && visitsOf(provider) !== 'video' ? (
          <AppButton
            kind="smallLink"
            startsLeft
            icon={Navigation}
            title={getDirections}
            label={`${getDirections}, ${provider.displayName}`}
            onPress={() => {
              // Reached only for a provider with an addressLine1 whose visits aren't marked as
              // video, since the button is left out otherwise.
              count('Doctor Location Directions', 'User Selects to Check Doctors Location in Map');
              handleMaps(provider);
            }}
          />
        ) : null}
      </FoundProvider>
    );
  };
  // The key joins provider and address, so that one provider at two addresses gives two distinct
  // rows; the provider key alone would clash.
  return (
    <GrowingList
      {...growth}
      items={doctors}
      renderRow={card}
      keyOf={({ providerKey, providerAddressKey }) => `${providerKey} ${providerAddressKey}`}
      inPairs={useIsWide()}
    />
  );
}
