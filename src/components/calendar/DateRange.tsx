import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';
import { DateField } from './DateField';
import type { DayBounds, DayRange } from './days';
import { useCalendarWords } from './useCalendarWords';

interface DateRangeProps extends DayBounds {
  value: DayRange;
  onChange: (range: DayRange) => void;
  /** Called when a field starts or stops containing an invalid day. */
  onWrong?: (field: keyof DayRange, isWrong: boolean) => void;
}

/** The first and last day of a period. Either may be left open. */
export function DateRange({ value, onChange, onWrong, first, last, isClosed }: DateRangeProps) {
  const words = useCalendarWords();
  const { fontScale } = useWindowDimensions();
  const { from, to } = value;
  const range = from && to ? value : undefined;
  // Side by side, as long as each has room for a whole date.
  const field = { flexGrow: 1, flexBasis: fontPoints(130) * fontScale, maxWidth: '100%' } as const;
  return (
    <View style={styles.fields}>
      <View style={field}>
        <DateField
          label={words.from}
          value={from}
          onChangeText={day => onChange({ from: day, to })}
          onWrong={isWrong => onWrong?.('from', isWrong)}
          range={range}
          first={first}
          last={to || last}
          isClosed={isClosed}
        />
      </View>
      <View style={field}>
        <DateField
          label={words.to}
          value={to}
          onChangeText={day => onChange({ from, to: day })}
          onWrong={isWrong => onWrong?.('to', isWrong)}
          range={range}
          first={from || first}
          last={last}
          isClosed={isClosed}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 10 },
});
