/*
 * Shows the times of one day as tiles and reports each change as a complete new list, while the
 * parent keeps the choice. That list may also hold times of other days, which count towards the
 * limit although they have no tile here. With a limit of one the tiles are radio buttons and a
 * press replaces the choice; with more they are checkboxes and a press adds or removes one. The
 * title and notes are drawn above the tiles and also passed to `useRegionNews`.
 */
import Check from 'lucide-react-native/icons/check';
import { useId, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { formatDate } from '@/format/formatDate';
import { formatTime } from '@/format/formatTime';
import { readDate } from '@/format/readDate';
import { isElsewhere, isPlanZone } from '@/format/zones';
import { useLanguage } from '@/member/useLanguage';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import { TileGrid } from '../cards/TileGrid';
import { ErrorMessage } from '../form/ErrorMessage';
import { tiedTo } from '../form/tiedTo';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useRegionNews } from '../text/useAnnouncement';
import { useCalendarWords } from './useCalendarWords';

export interface TimeSlot {
  /** Identifies it among the times of all days, such as "2026-12-29T09:00". */
  value: string;
  /** In the office's own format. */
  label: string;
  /**
   * Such a time stays visible but crossed out, and can't be pressed.
   */
  isTaken?: boolean;
}

interface TimeGridProps {
  /** The date at the office, such as "2026-12-29". */
  day: string;
  times: readonly TimeSlot[];
  /** On this day and on others. */
  chosen: readonly string[];
  /** Called with everything that is chosen now. */
  onChange: (chosen: string[]) => void;
  /** Allows several preferred times instead of one. A second press removes one. */
  most?: number;
  /** Large text gets fewer columns. */
  columns?: number;
  /** Possible time zones of the office, such as "America/New_York". Others say whose times these are. */
  zones?: readonly string[];
  error?: string;
}

/** The times of one day, which is chosen with `CalendarFullView`. */
export function TimeGrid(props: TimeGridProps) {
  const { day, times, chosen, onChange, most = 1, columns = 2, zones = [], error } = props;
  const words = useCalendarWords();
  const language = useLanguage();
  // One id lets the title name the group, the other ties the error message to it.
  const id = useId();
  const errorId = useId();
  const first = useRef<ViewInstance>(null);
  const isOne = most === 1;
  // Times on other days count too: with `most` at 3 and one time chosen on Monday, two more on
  // Tuesday fill the list. A single choice is never full, since the next press replaces it.
  const isFull = !isOne && chosen.length >= most;
  // The first chosen time of this day, or else the first that isn't taken. If 9:00 is free, 10:00
  // taken and 11:00 chosen, it is 11:00. Its tile gets the ref that the error message uses and,
  // among radio buttons, is the one that `keyStop` is told about. It is undefined when there are
  // no times, or when all are taken and none is chosen.
  const stop = times.find(({ value }) => chosen.includes(value)) ?? times.find(({ isTaken }) => !isTaken);
  const whoseClock = isPlanZone(zones) ? words.easternTime : words.officeTime;
  // A note that doesn't apply is an empty string and is filtered out before drawing. The others
  // serve as their own keys, so two notes must not have the same text.
  const notes = [
    isOne ? '' : isFull ? words.allChosen(most) : words.upTo(most),
    times.some(({ isTaken }) => isTaken) ? words.takenAreCrossedOut : '',
    isElsewhere(zones, readDate(day)) ? whoseClock : '',
  ];
  const title = words.timesOn(formatDate(day, 'weekday', { language }) ?? '');
  useRegionNews(title, ...notes);
  const press = (value: string) => {
    // A single choice also drops one made on another day. Otherwise the order of the presses is
    // kept: from Monday 9:00, Tuesday 9:00 and Tuesday 11:00, pressing Tuesday 9:00 leaves the
    // first and the last.
    if (isOne) onChange([value]);
    else onChange(chosen.includes(value) ? chosen.filter(other => other !== value) : [...chosen, value]);
  };
  return (
    <View
      role={isOne ? 'radiogroup' : 'group'}
      aria-labelledby={id}
      style={styles.whole}
      {...tiedTo(errorId, error)}
    >
      <View role="status">
        <AppText id={id} variant="bodyBold">
          {title}
        </AppText>
        {notes.filter(Boolean).map(note => (
          <AppText key={note} variant="note">
            {note}
          </AppText>
        ))}
      </View>
      <TileGrid perLine={columns}>
        {times.map(time => {
          const label = formatTime(time.label, language);
          const isChosen = chosen.includes(time.value);
          // Chosen times stay open when the list is full, or nobody could remove one to make room
          // for another.
          const isClosed = time.isTaken || (isFull && !isChosen);
          return (
            <Pressable
              key={time.value}
              ref={time === stop ? first : undefined}
              role={isOne ? 'radio' : 'checkbox'}
              aria-checked={isChosen}
              aria-label={time.isTaken ? words.taken(label) : undefined}
              disabled={isClosed}
              onPress={() => press(time.value)}
              style={[styles.time, isClosed && styles.closed, isChosen && styles.chosen]}
              {...(isOne ? keyStop(time === stop) : null)}
            >
              {isChosen ? <Icon of={Check} size={16} color={colors.white} /> : null}
              <AppText
                variant={isChosen ? 'bodyBold' : 'body'}
                color={isChosen ? colors.white : isClosed ? colors.neutral600 : colors.labelPrimary}
                style={time.isTaken && styles.taken}
              >
                {label}
              </AppText>
            </Pressable>
          );
        })}
      </TileGrid>
      <ErrorMessage id={errorId} of={first}>
        {error}
      </ErrorMessage>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { gap: 10 },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    padding: 5,
    borderWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  closed: { borderColor: colors.borderPrimary },
  chosen: { borderColor: colors.core3Standard, backgroundColor: colors.core3Standard },
  taken: { textDecorationLine: 'line-through' },
});
