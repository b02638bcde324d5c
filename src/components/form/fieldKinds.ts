import type { TextInput } from 'react-native';
import type { AppInputProps } from './AppInput';

/** What may stay on the device. */
const open = new WeakSet<TextInput>();

const SECRETS = /^cc-(csc|exp|number)|password|one-time-code/;

/** Passwords, codes, cards, and whatever else calls itself secret. */
export const isSecretField = ({ isSecret, secureTextEntry, autoComplete }: Partial<AppInputProps>) =>
  Boolean(isSecret || secureTextEntry || SECRETS.test(autoComplete ?? ''));

/** Each field tells as it appears. One that says nothing keeps what stands in it to itself. */
export function tellKind(input: TextInput, isSecret: boolean) {
  if (isSecret) open.delete(input);
  else open.add(input);
}

export const mayBeKept = (input: TextInput | null | undefined) => Boolean(input && open.has(input));
