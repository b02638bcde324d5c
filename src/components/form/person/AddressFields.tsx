import { StyleSheet, View } from 'react-native';
import type { useForm } from '../useForm';
import type { PersonKind } from './kinds';
import { PersonField } from './PersonField';

export interface Address {
  addressLine1: string;
  addressLine2: string;
  city: string;
  /** The two-letter code. */
  state: string;
  zipCode: string;
}

export const NO_ADDRESS: Address = { addressLine1: '', addressLine2: '', city: '', state: '', zipCode: '' };

/** For `usePersonChecks`; the second line is optional. */
export const addressKinds = {
  addressLine1: 'street',
  addressLine2: 'unit',
  city: 'city',
  state: 'state',
  zipCode: 'zip',
} satisfies Record<keyof Address, PersonKind>;

interface AddressFieldsProps {
  form: Pick<ReturnType<typeof useForm<Address>>, 'field'>;
  /** For a form that opens on a press. */
  autoFocus?: boolean;
  /** Called for Enter in the last field. */
  onSubmit?: () => void;
}

/** A postal address as part of a form. */
export function AddressFields({ form, autoFocus, onSubmit }: AddressFieldsProps) {
  const field = (name: keyof Address) => ({ kind: addressKinds[name], ...form.field(name) });
  return (
    <>
      <PersonField {...field('addressLine1')} autoFocus={autoFocus} />
      <PersonField {...field('addressLine2')} />
      <PersonField {...field('city')} />
      <View style={styles.line}>
        <PersonField {...field('state')} style={styles.half} />
        <PersonField {...field('zipCode')} style={styles.half} onSubmitEditing={onSubmit} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  // Next to each other, unless the text is large.
  half: { flexGrow: 1, flexBasis: 140 },
});
