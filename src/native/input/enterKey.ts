import { Keyboard, type TextInput } from 'react-native';

/** As they have appeared. */
const fields = new Set<TextInput>();

/** Takes part in the way that the keyboard's Return leads. */
export function joinFields(field: TextInput) {
  fields.add(field);
  return () => void fields.delete(field);
}

/** To the next field, or away from the keyboard. */
export function goOnFrom(field: TextInput) {
  const all = [...fields];
  const next = all[all.indexOf(field) + 1];
  if (next) next.focus();
  else Keyboard.dismiss();
}

/** For a field that Return leads on from: the keyboard stays. */
export const staysOnReturn = { submitBehavior: 'submit' } as const;
/** For a field that does something of its own then. */
export const ownReturn: object = {};
/** For the button that the last field presses. */
export const pressedByReturn: object = {};
