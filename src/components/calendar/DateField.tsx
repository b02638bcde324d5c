import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { formatDate } from '@/format/formatDate';
import { IconButton } from '../buttons/IconButton';
import { AppModal } from '../feedback/AppModal';
import { AppInput } from '../form/AppInput';
import { CalendarFullView, type CalendarFullViewProps } from './CalendarFullView';
import { isOpen } from './days';
import { useCalendarWords } from './useCalendarWords';

interface DateFieldProps extends Omit<CalendarFullViewProps, 'selected' | 'onSelect' | 'takesFocus'> {
  ref?: Ref<TextInput>;
  label: string;
  /** A day such as "2024-03-05", or "". */
  value: string;
  /** "" while what is typed is no day that can be chosen. */
  onChangeText: (day: string) => void;
  error?: string;
}

/** A day, typed or chosen from a calendar. Fits into a form: `{...form.field('birthday')}`. */
export function DateField({ ref, label, value, onChangeText, error, ...calendar }: DateFieldProps) {
  const words = useCalendarWords();
  const [typed, setTyped] = useState<string>();
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const typedDay = formatDate(typed, 'yyyy-MM-dd');
  const isClosed = typedDay !== null && !isOpen(typedDay, calendar);

  const type = (text: string) => {
    const day = formatDate(text, 'yyyy-MM-dd') ?? '';
    setTyped(text);
    onChangeText(day && isOpen(day, calendar) ? day : '');
  };
  const choose = (day: string) => {
    setTyped(undefined);
    setCalendarOpen(false);
    onChangeText(day);
  };
  return (
    <>
      <AppInput
        ref={ref}
        label={label}
        type="DATE"
        mask="date"
        placeholder={words.datePattern}
        keyboardType="number-pad"
        value={typed ?? formatDate(value, 'MM/dd/yyyy') ?? ''}
        onChangeText={type}
        onBlur={() => value && setTyped(undefined)}
        error={isClosed ? words.closedDay : error}
        end={
          <IconButton
            icon={CalendarDays}
            label={words.openCalendar(label)}
            onPress={() => setCalendarOpen(true)}
            style={styles.calendarButton}
          />
        }
      />
      <AppModal
        isVisible={isCalendarOpen}
        title={label}
        place="bottom"
        closable
        onDismiss={() => setCalendarOpen(false)}
      >
        <CalendarFullView takesFocus selected={value} onSelect={choose} {...calendar} />
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  // Its picture, not its touch area, ends with the line.
  calendarButton: { marginRight: -12 },
});
