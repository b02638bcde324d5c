import type { TextInputProps } from 'react-native';

const browserName = (name: string) => ({ autoComplete: name as TextInputProps['autoComplete'] });

export const autofill = {
  birthday: browserName('bday'),
  street: browserName('address-line1'),
  unit: browserName('address-line2'),
  city: browserName('address-level2'),
  state: browserName('address-level1'),
};
