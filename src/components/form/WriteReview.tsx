import { AppInput, type AppInputProps } from './AppInput';

interface WriteReviewProps extends Omit<AppInputProps, 'hint' | 'multiline' | 'maxLength'> {
  maxLength: number;
  /** Follows the number of characters that are left. */
  charactersLeft: string;
}

const SHORT = 250;

/** A longer text with a limit, which shows how many characters are left. */
export function WriteReview({ maxLength, charactersLeft, value = '', ...input }: WriteReviewProps) {
  return (
    <AppInput
      {...input}
      value={value}
      multiline
      isShort={maxLength === SHORT}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      clearButtonMode="always"
      maxLength={maxLength}
      hint={`${maxLength - value.length} ${charactersLeft}`}
      autoCapitalize="none"
      autoCorrect={false}
    />
  );
}
