/*
 * Draws a `PersonField` with a checklist of rules below it and has a screen reader told how many
 * are met. One result of `useRules` feeds the hint, the checklist and the spoken text, so the
 * three agree.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { announce } from '@/native/speech/announce';
import { RuleChecklist, useRules } from '../RuleChecklist';
import { PersonField, type PersonFieldProps } from './PersonField';
import { usePersonWords } from './usePersonWords';

const PAUSE = 1000;

interface ChosenFieldProps extends PersonFieldProps {
  kind: 'userId' | 'newPassword';
  /** A new password must not contain it. */
  userId?: string;
}

/** A new user ID or password, with its rules below. Put the user ID above the password. */
export function ChosenField({ userId, ...field }: ChosenFieldProps) {
  const { kind, value } = field;
  const words = usePersonWords();
  const rules = useRules(kind === 'userId' ? 'USER_ID' : 'PASSWORD', value, userId);
  const needed = rules.filter(({ state }) => state === 'unmet').map(({ title }) => title);
  // Optional rules count on neither side: with four others and one of them unmet, the summary gets
  // 3 and 4.
  const count = rules.filter(({ state }) => state !== 'optional').length;
  const summary = words.done(count - needed.length, count);

  const spoken = needed.length ? `${summary}. ${words.stillNeeded(needed.join(', '))}` : summary;
  // Starts with the first text, so nothing is announced when the field appears.
  const lastSpoken = useRef(spoken);
  useEffect(() => {
    if (spoken === lastSpoken.current) return;
    const timer = setTimeout(() => {
      lastSpoken.current = spoken;
      announce(spoken);
    }, PAUSE);
    // A newer text cancels the waiting one, so only what stands for a whole `PAUSE` is spoken.
    return () => clearTimeout(timer);
  }, [spoken]);
  return (
    <View>
      <PersonField {...field} hint={summary} />
      <RuleChecklist rules={rules} />
    </View>
  );
}
