/*
 * Lists the given slots as numbered rows with their day and time, and with a button to remove each
 * one if the caller passes a handler. It keeps no state: a removal hands the shorter list to the
 * caller, and the numbers follow from what comes back.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatTime } from '@/format/formatTime';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { TimeSlot } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { dayOfSlot, slotInWords } from './words';

interface WishesProps {
  /**
   * The order matters, since the number is the index plus one. If the first of three is removed,
   * the former second becomes number 1. Each slot's ta is the key of its row, so it has to be
   * unique in the list.
   */
  times: readonly TimeSlot[];
  /** Removes a time. Receives the remaining ones. */
  onRemove?: (others: readonly TimeSlot[]) => void;
}

/** The times that the member requests, in order of preference. */
export function Wishes({ times, onRemove }: WishesProps) {
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  // Leaves out the heading too, as it would stand above an empty card.
  if (!times.length) return null;
  // A removal compares the slot objects themselves, not their times, and keeps the others in
  // order.
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={texts.yourWishes} />
      <RowCard>
        {times.map((slot, place) => (
          <View key={slot.ta} style={styles.row}>
            <AppText variant="amount" color={colors.core3Standard}>
              {place + 1}
            </AppText>
            <AppText style={styles.day}>{formatDate(dayOfSlot(slot), 'weekday', { language })}</AppText>
            <AppText variant="bodyBold">{formatTime(slot.time ?? '', language)}</AppText>
            {onRemove ? (
              <IconButton
                icon={Trash2}
                label={fill(texts.removeTime, { time: slotInWords(slot, language) })}
                onPress={() => onRemove(times.filter(other => other !== slot))}
              />
            ) : null}
          </View>
        ))}
      </RowCard>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  day: { flex: 1 },
});
