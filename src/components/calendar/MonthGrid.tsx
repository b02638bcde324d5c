import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayOf } from '@/format/dayOf';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { AppText } from '../text/AppText';
import { useHasLargeText } from '../text/useHasLargeText';
import { DayCell } from './DayCell';
import { type DayRange, weeksOf } from './days';

interface MonthGridProps {
  /** The day that the keyboard has reached. Its month is shown. */
  reached: Date;
  /** This day's cell takes the focus. */
  isAtKeys: boolean;
  selected?: string;
  range?: DayRange;
  /** Weeks that end before this day are left out, since they would only push the others down. */
  first?: string;
  isOpen: (day: string) => boolean;
  onSelect: (day: string) => void;
  onMove: (day: Date) => void;
  renderDay?: (day: string) => ReactNode;
}

/** Any week, from Sunday on, for the names of the days. */
const aWeek = Array.from({ length: 7 }, (_, weekday) => new Date(2023, 0, 1 + weekday));

/** The weeks of one month below the names of their days. */
export function MonthGrid(props: MonthGridProps) {
  const { reached, isAtKeys, selected, range, first = '', isOpen, onSelect, onMove, renderDay } = props;
  const language = useLanguage();
  const isLarge = useHasLargeText();
  const reachedDay = dayOf(reached);
  const isShown = (date: Date | undefined) =>
    date !== undefined && (dayOf(date) >= first || dayOf(date) === reachedDay);
  return (
    <View>
      <View style={styles.week} aria-hidden>
        {aWeek.map(date => (
          <AppText key={date.getDay()} variant="tab" centered style={styles.weekday}>
            {date.toLocaleDateString(language, { weekday: isLarge ? 'narrow' : 'short' })}
          </AppText>
        ))}
      </View>
      <View role="radiogroup" aria-label={formatDate(reached, 'month', { language }) ?? undefined}>
        {weeksOf(reached)
          .filter(week => week.some(isShown))
          .map((week, number) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the month
            <View key={number} style={styles.week}>
              {week.map((date, weekday) => {
                // biome-ignore lint/suspicious/noArrayIndexKey: a gap is its place in the week
                if (!date) return <View key={weekday} style={styles.weekday} />;
                const day = dayOf(date);
                const isReached = day === reachedDay;
                return (
                  <DayCell
                    key={day}
                    date={date}
                    isSelected={day === selected}
                    isBetween={range !== undefined && day >= range.from && day <= range.to}
                    isReached={isReached}
                    takesFocus={isReached && isAtKeys}
                    onPress={isOpen(day) ? () => onSelect(day) : undefined}
                    onMove={onMove}
                  >
                    {renderDay?.(day)}
                  </DayCell>
                );
              })}
            </View>
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: { flex: 1 },
});
