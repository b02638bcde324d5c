import { useState } from 'react';
import { AppInput, type AppInputProps } from '@/components/form/AppInput';
import { useTexts } from '@/member/texts';
import { useIdleTimer } from '@/session/useIdleTimer';

/** In minutes without use. */
const SHOWN_FOR = 5;

/**
 * The last four digits of a social security number. They are only sent in the request and never stored. If somebody leaves
 * the page, they don't stay on the screen.
 */
export function LastFour(field: Omit<AppInputProps, 'label'>) {
  const texts = useTexts('usernameAndPassword');
  const [wasTyped, setTyped] = useState(false);
  if (field.value && !wasTyped) setTyped(true);
  // Browsers bring deleted text back if somebody undoes it, but not into a new field.
  const [turn, setTurn] = useState(0);
  useIdleTimer(wasTyped ? SHOWN_FOR : null, () => {
    field.onChangeText?.('');
    setTyped(false);
    setTurn(turn + 1);
  });
  return (
    <AppInput
      key={turn}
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
