/*
 * Builds one line about the open plan from the store: whose it is, its name and its validity.
 * Parts that don't apply are dropped before joining, so no separator is left over. `PlanStrip`
 * decides whether this is shown at all.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract, getHelpedName, getPlanPhase } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';

/** Whose plan it is, and whether it is valid. */
export default function PlanWords() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const name = useSelector(getHelpedName);
  const phase = useSelector(getPlanPhase);
  const { planName, effectiveDate, expirationDate } = useSelector(getCurrentSelectedContract) ?? {};

  // Without a contract or a date, the text is filled with an empty string, never with "undefined".
  const on = (date?: string) => ({ date: formatDate(date, 'long', { language }) ?? '' });
  // A running plan has no validity text, which also drops the plan's name: only the helped
  // person's part is left then.
  const validity = {
    coming: fill(texts.planStarts, on(effectiveDate)),
    running: undefined,
    ended: fill(texts.planEnded, on(expirationDate)),
  }[phase];
  return (
    <View style={[styles.strip, phase === 'ended' && styles.ended]}>
      <AppText variant="smallBold" centered>
        {/* The page may also be about the member's other plans. */}
        {[name && fill(texts.planOf, { name }), validity && planName, validity].filter(Boolean).join(' · ')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingVertical: 5, paddingHorizontal: 20, backgroundColor: colors.core1Light },
  ended: { backgroundColor: colors.systemCautionLight },
});
