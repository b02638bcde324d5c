import type { TextInputProps } from 'react-native';

type Autofill = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/** Names of what devices fill in by themselves, where phones and browsers differ. */
export const autofill = {
  birthday: { autoComplete: 'birthdate-full', textContentType: 'birthdate' },
  street: { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  unit: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  state: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
} satisfies Record<string, Autofill>;
