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
const STORED = ['cc-number', 'address-line1', 'address-line2', 'new-password'];
export const UNSTORED = 'transaction-amount';

/**
 * Browsers offer to store a card, an address or a password that was typed. The offer outlives the session, and whoever is
 * next could accept it. They ignore "off" here, but not another purpose, even if they then can't fill these fields in.
 */
export const purposeOf = (name: TextInputProps['autoComplete']) =>
  name && STORED.includes(name) ? browserName(UNSTORED).autoComplete : name;
