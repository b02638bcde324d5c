import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PressableLink } from '@/components/buttons/PressableLink';
import { AppText } from '@/components/text/AppText';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';

/**
 * Opens the assistant, which is only available in English. In other languages, opens a page with answers, if the plan
 * has one.
 */
export function HelpBubble() {
  const { help } = useTexts('dashboard');
  const language = useLanguage();
  const answers = useSelector((root: object) => getDashboardConfig(root)?.urls?.chatSpanishFAQ);
  if (language !== 'en' && !answers) return null;

  const open = () => {
    if (language === 'en') NavigationService.navigate('chatView');
    else NavigationService.navigate('WebViewPage', { responseURL: answers });
  };
  return (
    <PressableLink onPress={open} style={({ pressed }) => [styles.bubble, pressed && styles.pressed]}>
      <AppText variant="bodyBold" color={colors.snow}>
        {help}
      </AppText>
      <View style={styles.tail} />
    </PressableLink>
  );
}

const ground = colors.core3Standard;

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    bottom: 25,
    right: 10,
    minWidth: isTablet ? 80 : 60,
    minHeight: isTablet ? 70 : 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: ground,
  },
  tail: {
    position: 'absolute',
    bottom: -8,
    right: 14,
    borderTopWidth: 9,
    borderLeftWidth: 12,
    borderTopColor: ground,
    borderLeftColor: colors.transparent,
  },
  pressed: { opacity: 0.7 },
});
