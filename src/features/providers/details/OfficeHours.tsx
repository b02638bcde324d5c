/*
 * Shows a provider's opening hours as one row per complete entry, with the day on the left and the
 * times on the right. Entries without a day, a beginning or an end are dropped first, and if none
 * remain the card shows the text for closed. The day is shown as it arrives, while the times are
 * formatted for the member's language.
 */
import { StyleSheet, View } from 'react-native';
import { isAllDay } from '@/care/provider/openStatus';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { useRoomFor } from '@/components/text/useRoomFor';
import { formatTime } from '@/format/formatTime';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

/** The opening hours, in the office's own words. */
export function OfficeHours({ hours }: { hours: ProviderDetailsRecord['officeHours'] }) {
  const texts = useTexts('providerSearch');
  const [dayRoom, timeRoom] = [useRoomFor(85), useRoomFor(175)];
  const language = useLanguage();
  /** An incomplete entry would look as if the office were always open, so it is left out. */
  const known = hours?.filter(({ dayOfWeek, beginHour, endHour }) => dayOfWeek && beginHour && endHour);
  // The all-day check comes first, so that such a pair is shown as one phrase and not as a range
  // from one time to another.
  const timeOf = (from: string, to: string) =>
    isAllDay(from, to)
      ? texts.open24Hours
      : `${texts.open}  ${formatTime(from, language)} - ${formatTime(to, language)}`.trim();
  // The empty defaults in the rows only satisfy the optional types, because the filter above has
  // already removed entries with empty fields.
  return (
    <>
      <SectionHeading title={texts.hours} />
      <Card style={styles.hours}>
        {known?.length ? (
          known.map(({ dayOfWeek = '', beginHour = '', endHour = '' }) => (
            <View key={dayOfWeek} accessible style={styles.row}>
              <AppText style={dayRoom}>{dayOfWeek}</AppText>
              <AppText style={timeRoom}>{timeOf(beginHour, endHour)}</AppText>
            </View>
          ))
        ) : (
          <AppText variant="note">{texts.closed}</AppText>
        )}
      </Card>
    </>
  );
}

/**
 * Rows may wrap, so times that don't fit beside the day move below it.
 */
const styles = StyleSheet.create({
  hours: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
});
