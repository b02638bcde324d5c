import { formatMoney, readAmount } from '@/format/money';
import { AppInput, type AppInputProps } from './AppInput';

interface AmountInputProps extends Omit<AppInputProps, 'value' | 'onChangeText' | 'keyboardType'> {
  value: string;
  onChangeText: (text: string) => void;
}

const write = (amount: number) => formatMoney(amount, { sign: '' });

/** An amount, typed in any usual form. After the member leaves the field, it shows what was understood. */
export function AmountInput({ value, onChangeText, onFocus, onBlur, ...input }: AmountInputProps) {
  const amount = readAmount(value);
  /** Only for real changes, because each one clears the messages about the field. */
  const rewrite = (text = value) => {
    if (text !== value) onChangeText(text);
  };
  return (
    <AppInput
      {...input}
      keyboardType="decimal-pad"
      value={value}
      onChangeText={onChangeText}
      onFocus={event => {
        // Without this, deleting a digit of "1,250" would make it one dollar and a quarter.
        if (amount !== undefined && value === write(amount)) rewrite(value.replace(/,/g, ''));
        onFocus?.(event);
      }}
      onBlur={event => {
        if (amount !== undefined) rewrite(write(amount));
        onBlur?.(event);
      }}
    />
  );
}
