import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { dayOf } from '@/format/dayOf';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { IconButton } from '../buttons/IconButton';
import { AppModal } from '../feedback/AppModal';
import { AppInput } from '../form/AppInput';
import { readDay } from '../form/person/read';
import { useSpareRoom } from '../text/useSpareRoom';
import { CalendarFullView, type CalendarFullViewProps } from './CalendarFullView';
import { isOpen } from './days';
import { useCalendarWords } from './useCalendarWords';

/** The padding of the calendar's window on each side. */
const PADDING = 20;
/** That padding and the margin around the window, on both sides. */
const SIDES = 4 * PADDING;

interface DateFieldProps extends Omit<CalendarFullViewProps, 'selected' | 'onSelect' | 'takesFocus'> {
  ref?: Ref<TextInputInstance>;
  label: string;
  /** A day such as "2024-03-05", or "". */
  value: string;
  /** Called with "" while the typed text is no valid day. */
  onChangeText: (day: string) => void;
  /** Called when the field contains an invalid day, or no longer does: its value would only look empty. */
  onWrong?: (isWrong: boolean) => void;
  error?: string;
}

/** A day, typed or chosen from a calendar. Works in forms: `{...form.field('birthday')}`. */
export function DateField(props: DateFieldProps) {
  const { ref, label, value, onChangeText, onWrong, error, ...calendar } = props;
  const words = useCalendarWords();
  const language = useLanguage();
  const [typed, setTyped] = useState<string>();
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const [isLeft, setLeft] = useState(false);
  // On small phones, the days also use the window's padding.
  const margin = Math.max(-PADDING, Math.min(0, useSpareRoom(SIDES)));
  const dayIn = (text = '') => formatDate(readDay(text), 'yyyy-MM-dd');
  const typedDay = dayIn(typed);
  const isUnclear = isLeft && Boolean(typed) && typedDay === null;
  // "1/4/20" may still become 2027.
  const isWhole = isLeft || /\d{4}/.test(typed ?? '');
  const isClosed = isWhole && typedDay !== null && !isOpen(typedDay, calendar);

  const example = formatDate(calendar.last || calendar.first || dayOf(new Date()), 'MM/dd/yyyy') ?? '';

  const dayFor = (text: string) => {
    const day = dayIn(text) ?? '';
    return day && isOpen(day, calendar) ? day : '';
  };
  const type = (text: string) => {
    setTyped(text);
    setLeft(false);
    onChangeText(dayFor(text));
  };
  const meant = typed === undefined ? value : dayFor(typed);
  const isWrong = Boolean(typed) && !meant;
  // Another field may change which days are allowed, and so whether this text is valid.
  const follow = useEffectEvent(() => {
    if (meant !== value) onChangeText(meant);
    onWrong?.(isWrong);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: both are read in `follow`
  useEffect(() => follow(), [meant, isWrong]);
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
        mask="date"
        placeholder={words.datePattern}
        keyboardType="number-pad"
        value={typed ?? formatDate(value, 'MM/dd/yyyy') ?? ''}
        onChangeText={type}
        onBlur={() => {
          if (value) setTyped(undefined);
          setLeft(true);
        }}
        // The date in words, because 02/08 is another day in Spanish.
        hint={formatDate(meant, 'long', { language }) ?? undefined}
        error={isClosed ? words.closedDay : isUnclear ? words.unclearDay(example) : error}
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
        <View style={{ marginHorizontal: margin }}>
          <CalendarFullView takesFocus selected={value} onSelect={choose} {...calendar} />
        </View>
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  // Aligns the icon, not its touch area, with the end of the line.
  calendarButton: { marginRight: -12 },
});
