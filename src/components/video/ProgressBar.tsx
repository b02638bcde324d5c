import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { Slider } from '../form/Slider';
import { AppText } from '../text/AppText';
import { playingTime } from './playingTime';
import { useVideoWords } from './useVideoWords';

interface ProgressBarProps {
  /** In seconds. */
  currentTime: number;
  duration: number;
  onSlideCapture: (target: { seekTime: number }) => void;
  onSlideStart?: () => void;
  onSlideComplete?: () => void;
}

/** The current position in a video, which can be changed. Its colours are for a dark background. */
export function ProgressBar(props: ProgressBarProps) {
  const { currentTime, duration, onSlideCapture, onSlideStart, onSlideComplete } = props;
  const words = useVideoWords();
  return (
    <View>
      <Slider
        label={words.progressBar}
        valueText={playingTime(currentTime)}
        value={currentTime}
        highest={duration}
        onChange={seekTime => onSlideCapture({ seekTime })}
        onStart={onSlideStart}
        onEnd={onSlideComplete}
        color={colors.white}
        trackColor={colors.neutral600}
      />
      <View style={styles.times}>
        {[currentTime, duration].map((seconds, place) => (
          <AppText key={place === 0 ? 'elapsed' : 'total'} variant="small" color={colors.white}>
            {playingTime(seconds)}
          </AppText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -8 },
});
