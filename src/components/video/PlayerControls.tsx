import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import SkipBack from 'lucide-react-native/icons/skip-back';
import SkipForward from 'lucide-react-native/icons/skip-forward';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { IconButton } from '../buttons/IconButton';
import { useVideoWords } from './useVideoWords';

interface PlayerControlsProps {
  isPlaying: boolean;
  onPlay: () => void;
  onPause: () => void;
  /** Adds buttons that skip some seconds back and forward. */
  skip?: { backwards: () => void; forwards: () => void };
  /** Adds buttons for the previous and next video. One without a handler is disabled. */
  neighbours?: { onPrevious?: () => void; onNext?: () => void };
  takesFocus?: boolean;
}

const [size, largeSize] = isTablet ? [40, 80] : [30, 60];

/** The row of buttons over a video, on a dark background. */
export function PlayerControls({
  isPlaying,
  onPlay,
  onPause,
  skip,
  neighbours,
  takesFocus,
}: PlayerControlsProps) {
  const words = useVideoWords();
  const button = { color: colors.white, size };
  const neighbour = (press: (() => void) | undefined) => ({
    ...button,
    disabled: !press,
    onPress: () => press?.(),
  });
  return (
    <View style={styles.row}>
      {neighbours ? (
        <IconButton icon={SkipBack} label={words.previousVideo} {...neighbour(neighbours.onPrevious)} />
      ) : null}
      {skip ? (
        <IconButton icon={RotateCcw} label={words.skipBack} onPress={skip.backwards} {...button} />
      ) : null}
      <IconButton
        icon={isPlaying ? Pause : Play}
        label={isPlaying ? words.pause : words.play}
        takesFocus={takesFocus}
        onPress={isPlaying ? onPause : onPlay}
        size={largeSize}
        color={colors.white}
        style={styles.large}
      />
      {skip ? <IconButton icon={RotateCw} label={words.skipOn} onPress={skip.forwards} {...button} /> : null}
      {neighbours ? (
        <IconButton icon={SkipForward} label={words.nextVideo} {...neighbour(neighbours.onNext)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' },
  large: { width: largeSize + 10, height: largeSize + 10 },
});
