import Check from 'lucide-react-native/icons/check';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { Bubbles } from '@/components/buttons/Bubbles';
import { usePress } from '@/components/buttons/usePress';
import { showAlert } from '@/components/feedback/showAlert';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { changeLanguage } from '@/member/changeLanguage';
import { useTexts } from '@/member/texts';
import { spokenIn } from '@/native/speech/spokenIn';
import { leaveAll } from '@/navigation/unsent';
import type { Language } from '@/services/member/session';
import { settings } from '@/session/settings';
import { buildLocales } from '@/texts/locales';
import { colors } from '@/themes/colors';

interface LanguageRowProps {
  language: Language;
  onChanged: () => void;
}

/** One of the app's languages, in its own words. Pressing it switches the whole app. */
export function LanguageRow({ language, onChanged }: LanguageRowProps) {
  const store = useStore<object>();
  const texts = useTexts('hamburgerMenu');
  const isCurrent = useSelector((root: object) => settings.read(root).languagePreference === language);
  const { pressOnce, isBusy } = usePress(async () => {
    if (await changeLanguage(store, language)) onChanged();
    else showAlert({ message: texts.languageNotChanged });
  });
  return (
    <Pressable
      role="radio"
      {...spokenIn(language)}
      aria-checked={isCurrent}
      aria-busy={isBusy}
      onPress={isCurrent ? undefined : () => leaveAll(pressOnce)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <AppText variant={isCurrent ? 'bodyBold' : 'body'} style={styles.title}>
        {buildLocales('languages')[language]}
      </AppText>
      {isBusy ? <Bubbles /> : null}
      {isCurrent ? <Icon of={Check} size={20} color={colors.iconPrimary} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 10 },
  title: { flex: 1 },
  pressed: { opacity: 0.5 },
});
