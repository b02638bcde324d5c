import { useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';

export interface SliderProps {
  /** What is being set, and its value as it is read out, such as "01:15". */
  label: string;
  valueText: string;
  value: number;
  highest: number;
  /** How much one step of the keyboard or a screen reader changes. */
  step?: number;
  onChange: (value: number) => void;
  onStart?: () => void;
  onEnd?: () => void;
  /** Only dragging the knob counts. Otherwise, scrolling the page could change the value by accident. */
  byKnob?: boolean;
  color?: string;
  trackColor?: string;
}

/** A value from 0 up, set by dragging. */
export function Slider(props: SliderProps) {
  const { label, valueText, value, highest, step = 1, onChange, onStart, onEnd, byKnob = false } = props;
  const { color = colors.core3Standard, trackColor = colors.neutral300 } = props;
  const track = useRef<ViewInstance>(null);
  const [width, setWidth] = useState(0);
  const left = useRef(0);
  const touch = useRef({ x: 0, y: 0 });
  const share = highest > 0 ? Math.min(value / highest, 1) : 0;

  // Measured for each touch, because turning a tablet moves the track without a new layout.
  const findTrack = () =>
    track.current?.measure((_x, _y, _width, _height, x) => {
      left.current = x;
    });

  const within = (next: number) => Math.round(Math.min(Math.max(next, 0), highest));
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (width > 0) onChange(within(((nativeEvent.pageX - left.current) / width) * highest));
  };
  const isKnobDragged = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { x, y } = touch.current;
    const isOnKnob = Math.abs(x - left.current - share * width) <= touchSize / 2;
    return isOnKnob && Math.abs(pageX - x) > Math.abs(pageY - y);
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
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onTouchStart={({ nativeEvent }) => {
        touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
        findTrack();
      }}
      onStartShouldSetResponder={byKnob ? undefined : () => true}
      onMoveShouldSetResponderCapture={event => byKnob && isKnobDragged(event)}
      onResponderGrant={event => {
        onStart?.();
        findTrack();
        follow(event);
        // Otherwise Android ends the drag when the finger moves up or down, and scrolls the page.
        return true;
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
