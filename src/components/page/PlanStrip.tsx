import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract, getHelpedName, getPlanPhase } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { settings } from '@/session/settings';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';

/**
 * Stands at the top of every page, for whoever helps somebody with their plan, and for plans that don't pay today: whose
 * it is, and whether it holds. All others see nothing of it.
 */
export function PlanStrip() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const isOpen = useSelector((root: object) => settings.read(root).initialized);
  const name = useSelector(getHelpedName);
  const phase = useSelector(getPlanPhase);
  const { effectiveDate, expirationDate } = useSelector(getCurrentSelectedContract) ?? {};
  if (!isOpen || (!name && phase === 'running')) return null;

  const on = (date?: string) => ({ date: formatDate(date, 'long', { language }) ?? '' });
  const validity = {
    coming: fill(texts.planStarts, on(effectiveDate)),
    running: undefined,
    ended: fill(texts.planEnded, on(expirationDate)),
  }[phase];
  return (
    <View style={[styles.strip, phase === 'ended' && styles.ended]}>
      <AppText variant="smallBold" centered>
        {[name && fill(texts.planOf, { name }), validity].filter(Boolean).join(' · ')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingVertical: 5, paddingHorizontal: 20, backgroundColor: colors.core1Light },
  ended: { backgroundColor: colors.systemCautionLight },
});
