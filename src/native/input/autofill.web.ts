import type { TextInputProps } from 'react-native';

const browserName = (name: string) => ({ autoComplete: name as TextInputProps['autoComplete'] });

export const autofill = {
  birthday: browserName('bday'),
  street: browserName('address-line1'),
  unit: browserName('address-line2'),
  city: browserName('address-level2'),
  state: browserName('address-level1'),
};

/** Without these, browsers don't offer to store the rest of a card or an address either. */
const STORED = ['cc-number', 'address-line1'];

/**
 * Browsers may fill in a card or an address, but must not offer to store what was typed: the offer outlives the
 * session, and whoever is next could accept it. They ignore "off" here, but not another purpose.
 */
export const purposeOf = (name: TextInputProps['autoComplete'], text?: string) =>
  text && name && STORED.includes(name) ? browserName('transaction-amount').autoComplete : name;
