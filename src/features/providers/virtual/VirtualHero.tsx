/*
 * Lays out the introduction to the virtual care page: an optional banner with a start date, the
 * title and lead text, and a drawing beside them when there is room.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { isPellar } from '@/themes/brand';
import { HandHoldingPhone } from '@/themes/drawings';

/** Explains the benefits of virtual care. For a plan that hasn't started, also says from when it is available. */
export function VirtualHero({ startsOn }: { startsOn: string | undefined }) {
  const texts = useTexts('virtualHealth');
  // The hook follows rotation, so the drawing comes and goes with it. A window of 844 by 390 has
  // room for it; one of 390 by 844, or a square one, doesn't.
  const { width, height } = useWindowDimensions();
  // The banner depends on the formatted text and not on startsOn itself, so it is left out
  // whenever formatting yields nothing.
  const date = formatDate(startsOn, 'long', { language: useLanguage() });
  return (
    <View style={styles.hero}>
      <View style={styles.words}>
        {date ? <MessageBanner>{`${texts.virtualVisitsBanner}  ${date}`}</MessageBanner> : null}
        <AppText variant="title">{texts.virtualVisitsTitle}</AppText>
        <AppText variant="lead">{texts.virtualVisitsHeroText}</AppText>
      </View>
      {width > height && !isPellar ? (
        <View aria-hidden>
          <HandHoldingPhone width={275} height={210} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 15 },
});
