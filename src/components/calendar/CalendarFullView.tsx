import { addMonths } from 'date-fns/addMonths';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capital } from '@/format/capital';
import { dayOf } from '@/format/dayOf';
import { formatDate } from '@/format/formatDate';
import { readDate } from '@/format/readDate';
import { useLanguage } from '@/member/useLanguage';
import { touchSize } from '@/themes/metrics';
import { IconButton } from '../buttons/IconButton';
import { AppText } from '../text/AppText';
import { type DayBounds, type DayRange, isOpen, monthOf } from './days';
import { MonthGrid } from './MonthGrid';
import { useCalendarWords } from './useCalendarWords';

export interface CalendarFullViewProps extends DayBounds {
  /** A day such as "2024-03-05". */
  selected?: string;
  /** Highlights the days of a range that starts or ends with the selected one. */
  range?: DayRange;
  onSelect: (day: string) => void;
  /** Called with the month that the member turns to, such as "2024-03", for pages that load data for it. */
  onTurn?: (month: string) => void;
  /** Drawn below the number of a day: a price, a mark. */
  renderDay?: (day: string) => ReactNode;
  /** For a calendar that opens in a window. */
  takesFocus?: boolean;
}

/** Chooses a day from a month. Its arrows stop at the first and last month with days to choose. */
export function CalendarFullView(props: CalendarFullViewProps) {
  const { selected, range, onSelect, onTurn, renderDay, takesFocus = false, ...bounds } = props;
  const { first = '', last = '9' } = bounds;
  const words = useCalendarWords();
  const language = useLanguage();
  const [reached, setReached] = useState(() => firstStop(selected, first, last));
  const [isAtKeys, setAtKeys] = useState(takesFocus);

  const reaches = (day: Date) => monthOf(day) >= first.slice(0, 7) && monthOf(day) <= last.slice(0, 7);
  const go = (day: Date, byKey = false) => {
    if (!reaches(day)) return;
    setAtKeys(byKey);
    setReached(day);
  };
  const arrow = (months: 1 | -1) => {
    const next = addMonths(reached, months);
    if (!reaches(next)) return <View style={styles.noArrow} />;
    return (
      <IconButton
        icon={months > 0 ? ChevronRight : ChevronLeft}
        label={months > 0 ? words.nextMonth : words.previousMonth}
        onPress={() => {
          go(next);
          onTurn?.(monthOf(next));
        }}
      />
    );
  };
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        {arrow(-1)}
        <AppText variant="bodyBold" centered style={styles.month} aria-live="polite">
          {capital(formatDate(reached, 'month', { language }))}
        </AppText>
        {arrow(1)}
      </View>
      <MonthGrid
        reached={reached}
        isAtKeys={isAtKeys}
        selected={selected}
        range={range}
        first={first}
        isOpen={day => isOpen(day, bounds)}
        onSelect={onSelect}
        onMove={day => go(day, true)}
        renderDay={renderDay}
      />
    </View>
  );
}

/** The month of the current choice, or of the nearest day that can be chosen. */
function firstStop(selected: string | undefined, first: string, last: string): Date {
  const today = dayOf(new Date());
  const nearest = today < first ? first : today > last ? last : today;
  return readDate(selected || nearest) ?? new Date();
}

const styles = StyleSheet.create({
  calendar: { width: '100%', maxWidth: 420, alignSelf: 'center' },
  header: { flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1 },
  noArrow: { width: touchSize, height: touchSize },
});
