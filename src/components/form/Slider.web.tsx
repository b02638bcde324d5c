import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import type { SliderProps } from './Slider';

/** Keys that choose a value, even the current one. Other keys only pass by. */
const CHOOSES = /^(Arrow|Home|End|Page)/;

/** Browsers have a slider that works with mouse, finger and keyboard. */
export function Slider(props: SliderProps) {
  const { label, valueText, value, highest, step = 1, onChange, onStart, onEnd } = props;
  return (
    <input
      type="range"
      aria-label={label}
      aria-valuetext={valueText}
      min={0}
      max={Math.ceil(highest)}
      step={step}
      value={value}
      onChange={event => onChange(event.currentTarget.valueAsNumber)}
      onPointerDown={onStart}
      onPointerUp={onEnd}
      onKeyUp={({ key }) => CHOOSES.test(key) && onEnd?.()}
      style={{ height: touchSize, margin: 0, accentColor: props.color ?? colors.core3Standard }}
    />
  );
}
