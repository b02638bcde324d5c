import type { TextInputProps } from 'react-native';

const browserName = (name: string) => ({ autoComplete: name as TextInputProps['autoComplete'] });

export const autofill = {
  birthday: browserName('bday'),
  street: browserName('address-line1'),
  unit: browserName('address-line2'),
  city: browserName('address-level2'),
  state: browserName('address-level1'),
};

/**
 * Browsers may fill in a card, but must not offer to store one that was typed: the offer outlives the session, and
 * whoever is next could accept it. For cards they ignore "off", so a number has another purpose once it is there.
 */
export const cardNumberName = (number: string) =>
  (number ? 'transaction-amount' : 'cc-number') as TextInputProps['autoComplete'];
