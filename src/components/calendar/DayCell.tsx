/*
 * Draws one day of a month as a radio button that takes a seventh of its row. It keeps no state:
 * the grid tells it whether it is selected, reached or within a range, and a missing `onPress`
 * makes it disabled, grey and crossed out. Keys are left to `dayKeys`, which gets `onMove` to pass
 * another day up to the calendar.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { useFocusWhen } from '../buttons/useFocusWhen';
import { AppText } from '../text/AppText';
import { dayKeys } from './dayKeys';

interface DayCellProps extends PropsWithChildren {
  date: Date;
  isSelected: boolean;
  /**
   * Also true for both ends of the range. On the selected end, `styles.selected` comes later in
   * the list, so its background wins.
   */
  isBetween: boolean;
  /** The keyboard focus is here. */
  isReached: boolean;
  /**
   * False on the reached day after an arrow button has turned the month, so that the day doesn't
   * pull the focus away from that button.
   */
  takesFocus: boolean;
  /** Undefined for a day that can't be chosen. */
  onPress?: () => void;
  onMove: (day: Date) => void;
}

export function DayCell(props: DayCellProps) {
  const { date, isSelected, isBetween, isReached, takesFocus, onPress, onMove, children } = props;
  const language = useLanguage();
  const openColor = isSelected ? colors.white : colors.labelPrimary;
  return (
    <Pressable
      ref={useFocusWhen(takesFocus)}
      role="radio"
      aria-checked={isSelected}
      disabled={!onPress}
      aria-label={formatDate(date, 'weekday', { language }) ?? undefined}
      onPress={onPress}
      style={[styles.cell, isBetween && styles.between, isSelected && styles.selected]}
      {...dayKeys(date, isReached, onMove)}
    >
      <AppText
        variant={isSelected || isBetween ? 'dayBold' : 'day'}
        color={onPress ? openColor : colors.neutral600}
        style={!onPress && styles.closed}
      >
        {date.getDate()}
      </AppText>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // With `flex`, the border of the chosen day would take space from the others.
  cell: { width: `${100 / 7}%`, minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
  between: { backgroundColor: colors.core1Light },
  selected: { borderWidth: 2, borderColor: colors.core3Standard, backgroundColor: colors.core3Standard },
  closed: { textDecorationLine: 'line-through' },
});
