import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { MOST_STARS, Stars } from '@/components/text/Stars';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import type { ChatReview } from '@/services/chat/templates';
import { useChatText } from '../../../conversation/chatTexts';
import { listed } from '../../../conversation/listed';

/** Patients' reviews. */
export function Reviews({ reviews }: { reviews?: readonly ChatReview[] }) {
  const text = useChatText();
  const language = useLanguage();
  const known = listed(reviews);
  if (!known.length) return <AppText>{text('label_notKnown')}</AppText>;
  return known.map(({ rating = 0, title, comment, date }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: reviews are only identified by their position
    <View key={position} style={{ gap: 4 }}>
      <Stars score={rating} />
      <AppText variant="note">
        {[`${rating} / ${MOST_STARS}`, formatDate(date, 'medium', { language }) ?? date]
          .filter(Boolean)
          .join(' · ')}
      </AppText>
      {title ? <AppText variant="bodyBold">{title}</AppText> : null}
      {comment ? <AppText>{comment}</AppText> : null}
    </View>
  ));
}
