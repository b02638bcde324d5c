import { type Ref, useId, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { touchSize } from '@/themes/metrics';
import { AppText } from '../text/AppText';
import { ChoiceMark } from './ChoiceMark';
import { ErrorMessage } from './ErrorMessage';
import { tiedTo } from './tiedTo';
import { useOpenedField } from './useOpenedField';

interface CheckBoxProps {
  ref?: Ref<ViewInstance>;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  /** The text next to the box. Put links below it: inside a check box, nobody could reach them. */
  children: string;
  disabled?: boolean;
  error?: string;
}

/** A single thing to agree to. For several, use `CheckBoxes`. */
export function CheckBox({ ref, isChecked, onChange, children, disabled, error }: CheckBoxProps) {
  const errorId = useId();
  const box = useRef<ViewInstance>(null);
  useOpenedField(box);
  return (
    <View>
      <Pressable
        ref={ref ?? box}
        role="checkbox"
        aria-checked={isChecked}
        disabled={disabled}
        onPress={() => onChange(!isChecked)}
        style={styles.row}
        {...tiedTo(errorId, error)}
      >
        <View style={styles.box}>
          <ChoiceMark shape="square" isChosen={isChecked} hasError={Boolean(error)} />
        </View>
        <AppText style={styles.text}>{children}</AppText>
      </Pressable>
      <ErrorMessage id={errorId} of={box}>
        {error}
      </ErrorMessage>
    </View>
  );
}

interface CheckBoxesProps<Value> {
  options: readonly { value: Value; label: string }[];
  checked: readonly Value[];
  onChange: (checked: Value[]) => void;
  /** How many may be checked. After that, the others are disabled until one is free. */
  most?: number;
  error?: string;
}

/** Any number of several options, in the order in which they were checked. */
export function CheckBoxes<Value extends string | number>(props: CheckBoxesProps<Value>) {
  const { options, checked, onChange, error } = props;
  const most = props.most ?? options.length;
  const errorId = useId();
  const first = useRef<ViewInstance>(null);
  return (
    <View role="group" {...tiedTo(errorId, error)}>
      {options.map(({ value, label }, position) => {
        const isChecked = checked.includes(value);
        return (
          <CheckBox
            key={value}
            ref={position === 0 ? first : undefined}
            isChecked={isChecked}
            disabled={!isChecked && checked.length >= most}
            onChange={() =>
              onChange(isChecked ? checked.filter(other => other !== value) : [...checked, value])
            }
          >
            {label}
          </CheckBox>
        );
      })}
      <ErrorMessage id={errorId} of={first}>
        {error}
      </ErrorMessage>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { minWidth: touchSize - 10, minHeight: touchSize, paddingTop: 10, paddingRight: 10 },
  text: { flex: 1, alignSelf: 'center', paddingVertical: 10 },
});
