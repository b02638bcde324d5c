import { useRef, useState } from 'react';
import { type AccessibilityActionEvent, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';

export interface SliderProps {
  /** What is set; with the value as it is read out, such as "01:15". */
  label: string;
  valueText: string;
  value: number;
  highest: number;
  /** How far one step of the keyboard or a screen reader leads. */
  step?: number;
  onChange: (value: number) => void;
  onStart?: () => void;
  onEnd?: () => void;
  color?: string;
  trackColor?: string;
}

/** A value from 0 on, set by dragging. */
export function Slider(props: SliderProps) {
  const { label, valueText, value, highest, step = 1, onChange, onStart, onEnd } = props;
  const { color = colors.core3Standard, trackColor = colors.neutral300 } = props;
  const track = useRef<View>(null);
  const [width, setWidth] = useState(0);
  const left = useRef(0);
  const share = highest > 0 ? Math.min(value / highest, 1) : 0;

  const within = (next: number) => Math.round(Math.min(Math.max(next, 0), highest));
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (width > 0) onChange(within(((nativeEvent.pageX - left.current) / width) * highest));
  };
  const stepBy = ({ nativeEvent }: AccessibilityActionEvent) =>
    onChange(within(value + (nativeEvent.actionName === 'increment' ? step : -step)));

  return (
    <View
      ref={track}
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={stepBy}
      onLayout={({ nativeEvent }) => {
        setWidth(nativeEvent.layout.width);
        track.current?.measureInWindow(x => {
          left.current = x;
        });
      }}
      onStartShouldSetResponder={() => true}
      onResponderGrant={event => {
        onStart?.();
        follow(event);
      }}
      onResponderMove={follow}
      onResponderRelease={onEnd}
      onResponderTerminate={onEnd}
      style={styles.area}
    >
      <View style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={{ width: `${share * 100}%`, backgroundColor: color }} />
      </View>
      <View style={[styles.thumb, { backgroundColor: color, left: `${share * 100}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: touchSize, justifyContent: 'center' },
  track: { height: 4, flexDirection: 'row' },
  thumb: { position: 'absolute', width: 18, height: 18, marginLeft: -9, borderRadius: 9 },
});
