import { Keyboard, type TextInputInstance } from 'react-native';

/** In the order in which they appeared. */
const fields = new Set<TextInputInstance>();

/** Adds a field to the order in which the Return key moves through the page. */
export function joinFields(field: TextInputInstance) {
  fields.add(field);
  return () => void fields.delete(field);
}

/** Moves to the next field; after the last one, closes the keyboard. */
export function goOnFrom(field: TextInputInstance) {
  const all = [...fields];
  const next = all[all.indexOf(field) + 1];
  if (next) next.focus();
  else Keyboard.dismiss();
}

/** For a field that Return moves on from: the keyboard stays open. */
export const staysOnReturn = { submitBehavior: 'submit' } as const;
/** For a field on which Return does something else. */
export const ownReturn: object = {};
/** For the button that Return presses after the last field. */
export const pressedByReturn: object = {};
