/*
 * Shows the yearly medicine phases as cards, side by side on wide screens and stacked on others.
 * The entries with "phase_" in their pageTitle become cards, in the order of headerObjMapper. Each
 * card reads its words by position from content and content2, so the order of items in those lists
 * decides which cell a text lands in.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { type ContentEntry, itemsOf, type TourPageProps } from '../content';
import { MedicareHeader } from './MedicareHeader';

const isPhase = ({ pageTitle }: ContentEntry) => pageTitle?.includes('phase_');

/** The yearly phases in which the member and the plan pay for medicines. */
export function DrugCoveragePhases({ content }: TourPageProps) {
  const isWide = useIsWide();
  return (
    <>
      <MedicareHeader content={content} />
      <View role="list" style={[styles.phases, isWide && styles.sideBySide]}>
        {content.headerObjMapper.filter(isPhase).map(phase => (
          <View key={phase.pageTitle} role="listitem" style={isWide && styles.column}>
            <Phase {...phase} isBesideOthers={isWide} />
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * An item without text stays in the list as undefined, so those after it keep the positions that
 * Phase reads them from.
 */
const textsIn = (words: ContentEntry['content']) => itemsOf(words).map(({ text }) => text);

/** A share of the screen's shorter side, which keeps prices next to each other on one line. */
const MIDDLE = 0.2;

/** One phase: what it is, what the member pays, and when it ends. */
function Phase({
  headerTitle = '',
  content,
  content2,
  isBesideOthers,
}: ContentEntry & { isBesideOthers: boolean }) {
  const { phaseNote } = useTexts('unBoxYourPlan');
  const { width, height } = useWindowDimensions();
  const [title, text, note] = textsIn(content);
  // A middle text with a line break takes the bodyBold style instead of amount. Without
  // information, the bottom cell has no tip.
  const [middle, bottom, information] = textsIn(content2);
  // Neighbouring cards share this least height, so short prices get equally tall cells: on a
  // screen of 1180 by 820 it is 820 * 0.2 = 164, and turning the device doesn't change it. Stacked
  // cards leave the height to their text.
  const minHeight = isBesideOthers ? Math.min(width, height) * MIDDLE : undefined;
  return (
    <View style={styles.phase}>
      <View style={[styles.cell, styles.heading]}>
        <AppText variant="bodyBold" role="heading" aria-level={2} color={colors.core3Standard}>
          {headerTitle}
        </AppText>
      </View>
      <View style={[styles.cell, styles.description]}>
        <AppText variant="bodyBold">{title}</AppText>
        <AppText>{text}</AppText>
        {note ? <AppText variant="note">{note}</AppText> : null}
      </View>
      <View style={[styles.cell, styles.middle, { minHeight }]}>
        <AppText variant={middle?.includes('\n') ? 'bodyBold' : 'amount'}>{middle}</AppText>
      </View>
      <View style={[styles.cell, styles.bottom]}>
        <AppText variant="small" style={styles.words}>
          {bottom}
        </AppText>
        {information ? (
          <InfoTip title={fill(phaseNote, { phase: headerTitle })}>{information}</InfoTip>
        ) : null}
      </View>
    </View>
  );
}

/**
 * In a row, the columns stretch to the tallest one. The phase grows to fill its column and the
 * description takes the spare room, which pushes the middle and bottom cells to the foot of each
 * card.
 */
const styles = StyleSheet.create({
  phases: { gap: 15 },
  sideBySide: { flexDirection: 'row' },
  column: { flex: 1 },
  phase: {
    flexGrow: 1,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  cell: { paddingHorizontal: 15, paddingVertical: 12 },
  heading: { backgroundColor: colors.core1Light },
  description: { flexGrow: 1, gap: 4 },
  middle: { justifyContent: 'center', backgroundColor: colors.cardTertiaryBackgroundColor },
  bottom: { flexDirection: 'row', alignItems: 'center', minHeight: 68 },
  words: { flex: 1 },
});
