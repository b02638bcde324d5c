/*
 * Lists the kinds of care with a limited number of visits, each with its count, a bar and notes.
 * `PlanVisits` decides how many entries are shown and keeps that number between visits to the
 * page. `Visit` parses the two counts once and uses them for the text from `countOf`, the bar and
 * the note that none are left.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { formatDate } from '@/format/formatDate';
import { parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useKeptState } from '@/navigation/useModule';
import type { PlanVisit } from '@/services/member/accumulators';
import type { DeductiblesTexts } from '@/texts/deductibles';
import { fill } from '@/texts/fill';

interface PlanVisitsProps {
  visits: readonly PlanVisit[];
  /** The name of the person whose visits these are, if the plan covers several people. */
  name?: string;
  /** How many visits to add at a time. By default, all are shown. */
  step?: number;
  /**
   * Called after each press that shows more entries, once the new number has been set.
   */
  onMore?: () => void;
}

/** Care that the plan covers only a limited number of times a year. */
export function PlanVisits({ visits, name, step, onMore }: PlanVisitsProps) {
  const texts = useTexts('deductibles');
  const { viewMore } = useWords();
  // Counts only the entries added to the first batch, so 0 means that nobody has asked for more.
  const [more, setMore] = useKeptState('visits', 0);
  // With a `step` of 3 and 8 visits, 3 are shown, then 6, then 9. `slice` stops at the eighth, and
  // the button goes because 9 isn't less than 8. Without a `step`, the first batch is the whole
  // list and there is no button.
  const atOnce = step ?? visits.length;
  const shown = atOnce + more;
  if (!visits.length) return null;
  return (
    <>
      <SectionHeading title={name ? fill(texts.visitsFor, { name }) : texts.visits} />
      <AppText variant="note">{texts.visitsNote}</AppText>
      <RowCard>
        {visits.slice(0, shown).map(visit => (
          <Visit key={`${visit.visitName} ${visit.networkText}`} visit={visit} />
        ))}
      </RowCard>
      {shown < visits.length ? (
        <AppButton
          kind="link"
          title={viewMore}
          onPress={() => {
            setMore(more + atOnce);
            onMore?.();
          }}
        />
      ) : null}
    </>
  );
}

/** Either number may be missing, which isn't the same as 0. */
function countOf(texts: DeductiblesTexts, used?: number, allowed?: number) {
  // An allowance of 0 comes first, since the number used no longer matters then. A missing
  // allowance still lets the number used be told.
  if (allowed === 0) return texts.noVisits;
  if (allowed === undefined) return used === undefined ? '' : fill(texts.visitsWithoutLimit, { used });
  return used === undefined ? fill(texts.visitsAYear, { allowed }) : fill(texts.visitsOf, { used, allowed });
}

function Visit({ visit }: { visit: PlanVisit }) {
  const texts = useTexts('deductibles');
  const { visitName, visitsCnt, maxVisits, networkText, visitText, lastVisitedDt } = visit;
  // A date that can't be formatted is shown as it came.
  const last = formatDate(lastVisitedDt, 'long', { language: useLanguage() }) ?? lastVisitedDt;
  const used = parseMoney(visitsCnt);
  const allowed = parseMoney(maxVisits);
  // An allowance of 0 is falsy, so it gives neither this note nor a bar: `countOf` has already
  // said that there are no visits. With 12 allowed, 12 or 13 used counts as used up, but 11
  // doesn't.
  const isUsedUp = allowed && used !== undefined && used >= allowed;
  // The order here is the order on the page. Missing notes are filtered out below.
  const notes = [isUsedUp && texts.noVisitsLeft, networkText, visitText, last];
  return (
    <View style={styles.visit}>
      <View style={styles.line}>
        <AppText variant="bodyBold">{visitName}</AppText>
        <AppText variant="note">{countOf(texts, used, allowed)}</AppText>
      </View>
      {allowed && used !== undefined ? <SegmentBar values={[used]} limit={allowed} inPieces /> : null}
      {notes.filter(Boolean).map(note => (
        <AppText key={`${note}`} variant="note">
          {note}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  visit: { gap: 8, paddingVertical: 15 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: 15,
  },
});
