import { formatMoney, readAmount } from '@/format/money';
import { AppInput, type AppInputProps } from './AppInput';

interface AmountInputProps extends Omit<AppInputProps, 'value' | 'onChangeText' | 'keyboardType'> {
  value: string;
  onChangeText: (text: string) => void;
}

const write = (amount: number) => formatMoney(amount, { sign: '' });

/** An amount, written as people write it. Once they go on, it stands there as the app has understood it. */
export function AmountInput({ value, onChangeText, onFocus, onBlur, ...input }: AmountInputProps) {
  const amount = readAmount(value);
  /** Only what changes the text: whatever is said about the field would go with it. */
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
        // With one digit deleted, "1,250" would be read as one dollar and a quarter.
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
