/*
 * Draws fixed example cards, one for each entry of TIMES in the member's language, and requests no
 * real notifications. The cards differ only in their time, and the link on each leads to the
 * findCare page. Opening the page also clears the count on the app's icon, on iOS only.
 */
import Bell from 'lucide-react-native/icons/bell';
import { useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { showBadge } from '@/native/device/push';
import { NavigationService } from '@/navigation/NavigationService';

/**
 * Each language that useLanguage can return needs an entry here, because the page maps over it
 * directly. The times also serve as React keys, so they must differ within a language. Two times
 * give two cards.
 */
const TIMES = { en: ['2h', 'Thu'], es: ['2 h', 'jue'] };

/** Shows an example of notifications to members who have none yet. */
export default function NotificationsPage() {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  useEffect(() => {
    // The empty dependency list clears the icon's count once per mounting, not on each render.
    if (Platform.OS === 'ios') void showBadge(0);
  }, []);
  return (
    <>
      <AppHeader title="pushNotifications" />
      <Screen>
        {TIMES[language].map(time => (
          <Card key={time} style={styles.card}>
            <View style={styles.head}>
              <Icon of={Bell} size={18} />
              <AppText variant="smallBold">{time}</AppText>
            </View>
            <AppText variant="bodyBold">{texts.sampleTitle}</AppText>
            <AppText>{texts.sampleText}</AppText>
            <AppButton
              kind="link"
              startsLeft
              title={texts.sampleLink}
              onPress={() => NavigationService.navigate('findCare')}
            />
          </Card>
        ))}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
});
