import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { useAnnouncement } from '../text/useAnnouncement';
import { useWords } from '../text/useWords';
import { Bubbles } from './Bubbles';

/** Until then nobody wonders. A lost answer may take a minute. */
const LONG = 5000;

interface BusyMarkProps {
  color: string;
  /** The button has room for words. */
  speaks: boolean;
}

/** In the place of a button's title while its work runs. */
export function BusyMark({ color, speaks }: BusyMarkProps) {
  const { oneMoment } = useWords();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LONG);
    return () => clearTimeout(timer);
  }, []);
  useAnnouncement(isLong ? oneMoment : null);
  return (
    <View style={styles.mark}>
      <Bubbles label="" color={color} />
      {isLong && speaks ? (
        <AppText variant="small" color={color} maxFontSizeMultiplier={1.3} style={styles.words}>
          {oneMoment}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  words: { flexShrink: 1 },
});
