import type { TextInputInstance } from 'react-native';
import type { AppInputProps } from './AppInput';

/** Fields whose content the device may store. */
const open = new WeakSet<TextInputInstance>();

const SECRETS = /^cc-(csc|exp|number)|password|one-time-code/;

/** Passwords, codes, cards, and all fields marked as secret. */
export const isSecretField = ({ isSecret, secureTextEntry, autoComplete }: Partial<AppInputProps>) =>
  Boolean(isSecret || secureTextEntry || SECRETS.test(autoComplete ?? ''));

/** Each field calls this when it appears. Without it, the content of a field isn't stored. */
export function tellKind(input: TextInputInstance, isSecret: boolean) {
  if (isSecret) open.delete(input);
  else open.add(input);
}

export const mayBeKept = (input: TextInputInstance | null | undefined) => Boolean(input && open.has(input));
