/*
 * Shows the score of one provider and, below it, a tab with the reviews or a tab with the figures
 * and links to their explanations. The keys from the props are normalised once and then serve the
 * request, the votes in the list and the form for a new review. An explanation replaces the
 * content of the screen without navigating, so going back has two meanings here. Rating starts
 * with the question about a visit, and only a yes leads on to the form.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { providerCalls } from '@/care/calls/providerCalls';
import type { ProviderFacts } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { ReviewedProvider } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { type Explained, Explanation } from './Explanation';
import { ReviewList } from './ReviewList';
import { ReviewScore } from './ReviewScore';
import { VisitQuestion } from './VisitQuestion';

interface ProviderReviewsProps extends ReviewedProvider {
  /** The provider whose reviews these are, with name and picture. */
  provider?: ProviderFacts;
  /**
   * Comes from whoever opens the screen, not from the loaded reviews. 0 is a real figure and is
   * shown; null or undefined hides the sentence.
   */
  recommendPercent?: number | null;
}

/**
 * The order of the links on the summary tab. Each entry is the key of its link's title too.
 */
const MORE: readonly Explained[] = ['howCalculated', 'ratingDetails', 'faq'];

/** Other patients' reviews of a provider, as figures and texts. */
export default function ProviderReviews({ provider = {}, recommendPercent, ...keys }: ProviderReviewsProps) {
  const texts = useTexts('providerRatingAndReviews');
  const { recommend } = useTexts('providerSearch');
  const { navigate, pop } = useModule<CareScreens>();
  // The tab is kept state, whereas an open explanation or question is plain state and ends with
  // the component.
  const [tab, setTab] = useKeptState<'summaryTab' | 'reviewsTab'>('tab', 'reviewsTab');
  const [explained, setExplained] = useState<Explained>();
  const [isAsking, setAsking] = useState(false);
  const isLooking = useSelector(mayOnlyLook);

  // Picks the seven keys by name, so that nothing else among the props gets into the request.
  // Undefined and empty values both become null, which gives a missing key a single form.
  const asked: ReviewedProvider = {
    providerNumber: keys.providerNumber || null,
    planCode: keys.planCode || null,
    productId: keys.productId || null,
    sequenceNumber: keys.sequenceNumber || null,
    providerNumberSuffix: keys.providerNumberSuffix || null,
    ostrelaProviderMasterIdentifier: keys.ostrelaProviderMasterIdentifier || null,
    ostrelaProviderLocationMasterIdentifier: keys.ostrelaProviderLocationMasterIdentifier || null,
  };
  // Until there is an answer, and when it has no patient reviews, both values are undefined. The
  // score accepts that, and the list gets an empty array instead.
  const { state, answer, retry } = useAnswer(myCareTeam, providerCalls.getProviderStarRatingReviews, asked);
  const { reviews, reviewSummary } = answer?.patientReviews ?? {};

  // With an explanation open, going back returns to the tabs; otherwise it leaves the screen. The
  // header's button and the hardware button share this, but the hardware handler is on only during
  // an explanation. It returns true to say that the press was handled, as the platform would
  // otherwise go back by itself.
  const goBack = () => (explained ? setExplained(undefined) : pop());
  useHardwareBack(() => {
    goBack();
    return true;
  }, Boolean(explained));

  // Closes the question before navigating, so that it isn't still open when the member returns to
  // this screen.
  const rate = () => {
    setAsking(false);
    navigate('providerRating', { ...asked, providerDetailData: provider });
  };
  // The outer page state covers the request as a whole. The inner one covers a list without
  // reviews, so that its message takes the place of the list alone and the score, the tabs and the
  // summary stay usable. The button for rating is left out during an explanation and for members
  // who may only look.
  return (
    <>
      <AppHeader text={texts.title} onBack={goBack} />
      <Screen
        bottom={
          explained || isLooking ? undefined : (
            <AppButton title={texts.rateProvider} onPress={() => setAsking(true)} />
          )
        }
      >
        {explained ? (
          <Explanation of={explained} />
        ) : (
          <>
            <AppText variant="title">{provider.displayName ?? ''}</AppText>
            <PageState state={state} onRetry={retry}>
              <ReviewScore summary={reviewSummary} />
              <ToggleButton
                items={[
                  { key: 'reviewsTab', title: texts.reviewsTab },
                  { key: 'summaryTab', title: texts.summaryTab },
                ]}
                selected={tab}
                onSelect={setTab}
              />
              {tab === 'summaryTab' ? (
                <>
                  {typeof recommendPercent === 'number' ? (
                    <AppText>{fill(recommend, { percent: recommendPercent })}</AppText>
                  ) : null}
                  {MORE.map(page => (
                    <AppButton
                      key={page}
                      kind="link"
                      title={texts[page]}
                      onPress={() => setExplained(page)}
                      style={{ alignSelf: 'flex-start' }}
                    />
                  ))}
                </>
              ) : (
                <PageState
                  state={listState(state, reviews)}
                  onRetry={retry}
                  title={texts.noReviews}
                  message={texts.noReviewsText}
                >
                  <ReviewList reviews={reviews ?? []} provider={asked} />
                </PageState>
              )}
            </PageState>
          </>
        )}
      </Screen>
      {isAsking ? <VisitQuestion provider={provider} onYes={rate} onNo={() => setAsking(false)} /> : null}
    </>
  );
}
