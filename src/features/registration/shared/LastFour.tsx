import { AppInput, type AppInputProps } from '@/components/form/AppInput';
import { useTexts } from '@/member/texts';

/** The last four digits of a social security number. They are only sent in the request and never stored. */
export function LastFour(field: Omit<AppInputProps, 'label'>) {
  const texts = useTexts('usernameAndPassword');
  return (
    <AppInput
      label={texts.lastFour}
      isSecret
      hint={texts.lastFourNote}
      keyboardType="number-pad"
      autoComplete="off"
      maxLength={4}
      {...field}
    />
  );
}

export function useLastFourCheck<Name extends string>(name: Name) {
  const { lastFourMissing: message } = useTexts('usernameAndPassword');
  return {
    fails: (values: Record<Name, string>) => !/^\d{4}$/.test(values[name]),
    message,
    fields: [name] as const,
  };
}
