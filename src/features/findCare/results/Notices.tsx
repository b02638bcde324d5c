import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { StyleSheet, View } from 'react-native';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

interface LinkedNoticeProps {
  before?: string;
  link: string;
  page: string;
  after: string;
  onClose?: () => void;
}

/** A notice with a link to one of the plan's pages in its text. */
export function LinkedNotice({ before, link, page, after, onClose }: LinkedNoticeProps) {
  return (
    <MessageBanner onClose={onClose}>
      <AppText variant="small">
        {before ? `${before} ` : null}
        <AppText variant="small" onPress={() => openWebPage(page)}>
          {link}
        </AppText>
        {` ${after}`}
      </AppText>
    </MessageBanner>
  );
}

/** Says that some of the providers cost members less. */
export function PreferredNotice() {
  const texts = useTexts('careTeam');
  return (
    <View style={styles.preferred}>
      <Icon of={ThumbsUp} size={30} color={colors.core3Standard} />
      <AppText variant="small" style={styles.words}>
        <AppText variant="smallBold">{texts.ppnBannerHeader}</AppText>
        {` ${texts.ppnBannerContent}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  preferred: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
