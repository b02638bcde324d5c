import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { COMPARE_BAR, useCompare } from '../provider/useCompare';

/**
 * For keyboards: leads from a picked provider to the bar below the long list. Like the links past a website's menu, it
 * is invisible until it has the focus.
 */
export function ToCompareBar() {
  const { compareNow } = useTexts('providerSearch');
  const { compared } = useCompare();
  const [hasFocus, setFocus] = useState(false);
  // Pages below this one may have a bar, too.
  const lead = () =>
    document.activeElement?.closest('main')?.querySelector<HTMLElement>(`#${COMPARE_BAR} button`)?.focus();
  return (
    <PressableLink
      role="button"
      onPress={lead}
      onFocus={() => setFocus(true)}
      onBlur={() => setFocus(false)}
      style={[styles.link, hasFocus ? null : styles.hidden]}
    >
      <AppText variant="smallBold" color={colors.hyperlinkPrimary}>
        {fill(compareNow, { count: compared.length })}
      </AppText>
    </PressableLink>
  );
}

const styles = StyleSheet.create({
  link: { position: 'absolute', right: 0, bottom: 0, padding: 14, backgroundColor: colors.backgroundPrimary },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
