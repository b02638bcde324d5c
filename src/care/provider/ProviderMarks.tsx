/*
 * Turns the marks from useMarks into one line of text: the first titles, then a count of those
 * left out. On a provider's own page the line is a button that opens a dialog listing the marks in
 * full, with a logo or icon and any meaning. Elsewhere it is plain text, and without marks nothing
 * is shown.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import type { ProviderFacts } from '../selectors';
import { useMarks } from './useMarks';

/** No more than this fit on a line. */
const MOST = 2;

interface ProviderMarksProps {
  provider: ProviderFacts;
  /** Also marks providers who only see patients in the office, as most do. */
  tellsVisits?: boolean;
  /** On the provider's own page: opens a list of all marks with their meanings. */
  isExplained?: boolean;
}

/** What distinguishes a provider from others, on one line. */
export function ProviderMarks({ provider, tellsVisits, isExplained = false }: ProviderMarksProps) {
  const { moreMarks } = useTexts('providerSearch');
  const marks = useMarks(provider, tellsVisits);
  const [isOpen, setOpen] = useState(false);
  // This comes after the hooks because React needs them to run in the same order on each render,
  // with or without marks.
  if (!marks.length) return null;
  const titles = marks.slice(0, MOST).map(({ title }) => title);
  // With five marks, two titles are shown and rest is 3, so the line ends with moreMarks filled
  // with 3. With one or two marks rest is 0 and nothing is added.
  const rest = marks.length - titles.length;
  const line = [...titles, ...(rest > 0 ? [fill(moreMarks, { count: rest })] : [])].join(' · ');
  if (!isExplained) return <AppText variant="note">{line}</AppText>;
  return (
    <>
      <AppButton kind="quietLink" startsLeft title={line} onPress={() => setOpen(true)} style={styles.line} />
      {isOpen ? (
        <Dialog title={provider.displayName} closable onDismiss={() => setOpen(false)}>
          {marks.map(({ icon, logo, title, meaning }) => (
            <View key={title} style={styles.mark}>
              {logo ? (
                <Image source={{ uri: logo }} resizeMode="contain" aria-hidden style={styles.logo} />
              ) : (
                <Icon of={icon} size={20} color={colors.core3Standard} />
              )}
              <View style={styles.words}>
                <AppText>{title}</AppText>
                {meaning ? <AppText variant="note">{meaning}</AppText> : null}
              </View>
            </View>
          ))}
        </Dialog>
      ) : null}
    </>
  );
}

/**
 * The negative margin of line offsets the height the button adds around its text.
 */
const styles = StyleSheet.create({
  line: { alignSelf: 'flex-start', marginVertical: -12 },
  mark: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  logo: { width: 20, height: 20 },
});
