/*
 * Shows the parts of one review that have content and lets the member vote on it. The vote goes
 * through `useJudgement`, which remembers it in the shared state, so that the buttons stay locked
 * when the card is mounted again. Flagging takes a detour through a confirmation; the other two
 * votes are sent at once.
 */
import Check from 'lucide-react-native/icons/check';
import Flag from 'lucide-react-native/icons/flag';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { Review, ReviewedProvider } from '@/services/member/reviews';
import { useJudgement } from './useJudgement';

interface ReviewsListCardProps {
  review: Review;
  provider: ReviewedProvider;
}

/** Some back ends send "null" for empty texts. */
const isWritten = (text: string | null | undefined): text is string =>
  Boolean(text?.trim()) && text?.trim() !== 'null';

/** One patient's review, with buttons for whether it was helpful. */
export function ReviewsListCard({ review, provider }: ReviewsListCardProps) {
  const texts = useTexts('providerRatingAndReviews');
  const { cancel } = useTexts('general');
  const language = useLanguage();
  // The callback runs only when a vote was refused and has been taken back. If the answer merely
  // got lost, the vote stands and no alert appears.
  const { judge, judgement, mayJudge } = useJudgement(review, provider, () =>
    showAlert({ message: texts.notJudged }),
  );
  // Asks first, because the member has one vote per review and can't withdraw it after it has been
  // accepted.
  const report = () =>
    showAlert({
      title: texts.sureToFlag,
      message: texts.sureToFlagText,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.flag, onPress: () => judge('flagged') },
      ],
    });
  const { headline, memberScreenName, reviewDate, experienceRating } = review;
  // The name and the date pass the same filter as the texts below, so a missing one leaves no
  // stray comma: the name "null" with a readable date gives the date alone.
  const date = formatDate(reviewDate, 'medium', { language });
  const stars = numberOf(experienceRating);
  // Comments have an empty title and so get no bold prefix. The titles are also the keys of the
  // rows and have to differ.
  const comments = [
    { title: '', text: review.comments },
    { title: texts.pros, text: review.pros },
    { title: texts.cons, text: review.cons },
  ];
  // Zero and missing votes add nothing to the title, while 3 adds " (3)".
  const count = (votes: number | undefined) => (numberOf(votes) ? ` (${votes})` : '');
  // The constant type keeps each flag a literal, which `judge` needs. Flags have no count on their
  // button.
  const controls = [
    { flag: 'like', icon: ThumbsUp, title: `${texts.like}${count(review.likeCount)}` },
    { flag: 'dislike', icon: ThumbsDown, title: `${texts.dislike}${count(review.dislikeCount)}` },
    { flag: 'flagged', icon: Flag, title: texts.flag },
  ] as const;
  // After a vote for "like", that button stays enabled and shows a check mark, and the other two
  // are disabled. Pressing it again sends nothing, because `judge` stops at a review that is
  // already marked. Once the card has been mounted anew, the kind of vote is forgotten but the
  // mark remains, so all three are disabled without a check mark. A review without an id can't be
  // voted on at all.
  return (
    <Card style={styles.card}>
      {stars === null ? null : (
        <View accessible role="img" aria-label={`${stars} ${texts.outOf} 5`}>
          <Stars score={stars} />
        </View>
      )}
      {isWritten(headline) ? <AppText variant="bodyBold">{headline}</AppText> : null}
      <AppText variant="note">{[memberScreenName, date].filter(isWritten).join(', ')}</AppText>
      {comments.map(({ title, text }) =>
        isWritten(text) ? (
          <AppText key={title}>
            {title ? <AppText variant="bodyBold">{`${title}: `}</AppText> : null}
            {text}
          </AppText>
        ) : null,
      )}
      <View style={styles.controls}>
        {controls.map(({ flag, icon, title }) => (
          <AppButton
            key={flag}
            kind="smallLink"
            icon={judgement === flag ? Check : icon}
            title={title}
            disabled={!mayJudge && judgement !== flag}
            onPress={flag === 'flagged' ? report : () => judge(flag)}
          />
        ))}
      </View>
      {judgement === 'flagged' ? <AppText variant="smallBold">{texts.flagged}</AppText> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 5 },
  controls: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 18 },
});
