import { type RefObject, useEffect } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { goOnFrom, joinFields, ownReturn, staysOnReturn } from '@/native/input/enterKey';

/** What the Return key does by default: in a single line it moves on, in a letter it starts a new line. */
export function useReturnKey(
  field: RefObject<TextInputInstance | null>,
  { multiline, onSubmitEditing }: TextInputProps,
): TextInputProps {
  useEffect(() => (field.current ? joinFields(field.current) : undefined), [field]);
  if (multiline) return {};
  if (onSubmitEditing) return ownReturn;
  return { ...staysOnReturn, onSubmitEditing: () => field.current && goOnFrom(field.current) };
}
