import { type RefObject, useEffect } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { goOnFrom, joinFields, ownReturn, staysOnReturn } from '@/native/input/enterKey';

/** What the keyboard's Return does in a field that says nothing of its own: on a line it leads on, in a letter it breaks. */
export function useReturnKey(
  field: RefObject<TextInput | null>,
  { multiline, onSubmitEditing }: TextInputProps,
): TextInputProps {
  useEffect(() => (field.current ? joinFields(field.current) : undefined), [field]);
  if (multiline) return {};
  if (onSubmitEditing) return ownReturn;
  return { ...staysOnReturn, onSubmitEditing: () => field.current && goOnFrom(field.current) };
}
