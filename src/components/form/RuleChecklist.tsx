/*
 * Judges a user ID or password against its entry in `ValidationRules` and draws the outcome as a
 * list. `useRules` turns the text into titles with a state, and `RuleChecklist` takes that array
 * unchanged. The state alone then decides the icon, the colour and the word that a screen reader
 * adds.
 */
import Check from 'lucide-react-native/icons/check';
import Circle from 'lucide-react-native/icons/circle';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { usePersonWords } from './person/usePersonWords';
import { ValidationRules } from './ValidationRules';

/**
 * The keys double as the type of a state and also index the words in `RuleChecklist`, so a new
 * state needs a word there too.
 */
const signs = {
  met: { icon: Check, color: colors.iconFourth },
  unmet: { icon: X, color: colors.iconError },
  optional: { icon: Circle, color: colors.iconSecondary },
};

type RuledType = 'USER_ID' | 'PASSWORD';

/** The rules for a user ID or a password, and which of them a value meets. An empty value meets none. */
export function useRules(type: RuledType, value: string, userId = '') {
  const isSpanish = useLanguage() === 'es';
  return ValidationRules[type].rules.map(({ description, spanishDescription, required, validation }) => {
    // Some rules accept an empty text: "Without your user ID" would be ticked before anything is
    // typed.
    const isMet = value !== '' && validation(value, userId);
    // "Harbor2026" has no sign, but that rule isn't required, so it gets the circle instead of the
    // cross.
    const state: keyof typeof signs = isMet ? 'met' : required ? 'unmet' : 'optional';
    return { title: isSpanish ? spanishDescription : description, state };
  });
}

/** Ticks off rules while somebody types. Its lines never move. */
export function RuleChecklist({ rules }: { rules: ReturnType<typeof useRules> }) {
  const words = usePersonWords();
  return (
    <View role="list" style={styles.list}>
      {rules.map(({ title, state }) => (
        <View
          key={title}
          accessible
          role="listitem"
          aria-label={`${title}: ${words[state]}`}
          style={styles.line}
        >
          <Icon of={signs[state].icon} size={18} color={signs[state].color} />
          <AppText variant="small" style={styles.title}>
            {title}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4, marginTop: 6 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  title: { flexShrink: 1 },
});
