/*
 * Wraps the rating page and adds the provider's average score as its child. The score is asked for
 * with the provider's key and the member's plan, and the page itself is drawn without waiting for
 * it.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { providerCalls } from '@/care/calls/providerCalls';
import { getHmoOrPpo } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import ProviderRating from '../rating/ProviderRating';
import { ReviewScore } from '../reviews/ReviewScore';
import { withoutDirectory } from './withoutDirectory';

/** In the older generations, the average rating is shown below the member's own stars. */
export default function OlderProviderRating(props: ComponentProps<typeof ProviderRating>) {
  const { patientsGive } = useTexts('providerSearch');
  const plan = useSelector(getHmoOrPpo);
  // Without a key there is no question to ask, and the page appears without an average.
  const providerKey = props.providerDetailData?.providerKey;
  const { answer } = useAnswer(
    myCareTeam,
    providerCalls.getProviderStarRating,
    providerKey ? { providerKey, plan } : undefined,
  );
  // Only the first summary is used. If the list is missing or empty, neither the heading nor the
  // score is drawn.
  const summary = answer?.reviewSummary?.[0];
  // `withoutDirectory` is spread last, so its values win over props of the same name.
  return (
    <ProviderRating {...props} {...withoutDirectory}>
      {summary ? (
        <View>
          <AppText variant="bodyBold">{patientsGive}</AppText>
          <ReviewScore summary={summary} />
        </View>
      ) : null}
    </ProviderRating>
  );
}
