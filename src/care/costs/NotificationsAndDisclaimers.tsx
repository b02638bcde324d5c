import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

/**
 * What members should know about an estimated price, one sentence each. The sentences have no numbers, because prices
 * have no footnote marks. Texts that the back end leaves empty are omitted.
 */
export function NotificationsAndDisclaimers() {
  const texts = useTexts('providerSearch');
  const notices = [
    texts.providerSearchDisclaimer1,
    texts.providerSearchDisclaimer2,
    texts.providerSearchDisclaimer3,
    texts.providerSearchDisclaimer4,
    texts.providerSearchDisclaimer5,
    texts.providerSearchDisclaimer6,
    texts.providerSearchDisclaimer7,
    texts.providerSearchDisclaimer8,
    texts.providerSearchDisclaimer9,
  ].filter(Boolean);
  if (!notices.length) return null;
  return (
    <View style={styles.block}>
      {notices.map(notice => (
        <AppText key={notice} variant="note">
          {notice}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 5, paddingTop: 10, borderTopWidth: 1, borderTopColor: colors.Border },
});
