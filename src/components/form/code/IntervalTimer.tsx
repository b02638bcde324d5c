/*
 * Shows the time left until `endsAt` as minutes and seconds, and other words once it is over. The
 * rest is worked out from the clock at each tick instead of being counted down, so late or skipped
 * ticks leave no error behind.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/themes/colors';
import { AppText } from '../../text/AppText';
import { useCodeWords } from './useCodeWords';

const SECOND = 1000;

/** "14:05" */
export const convertSecondsToMinutes = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** How long a code is still valid, even after the phone has slept. */
export function IntervalTimer({ endsAt }: { endsAt: number }) {
  const words = useCodeWords();
  // Read at mount and then by the interval, which stops at zero. A later `endsAt` would first be
  // measured from that old time, so the caller remounts the timer with a new key.
  const [now, setNow] = useState(Date.now);
  const seconds = Math.max(0, Math.ceil((endsAt - now) / SECOND));
  const isOver = seconds === 0;
  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [isOver]);
  return (
    <AppText variant="note" color={isOver ? colors.labelFieldError : undefined} style={styles.time}>
      {isOver ? words.timeIsUp : words.expires(convertSecondsToMinutes(seconds))}
    </AppText>
  );
}

const styles = StyleSheet.create({ time: { flexShrink: 1, fontVariant: ['tabular-nums'] } });
