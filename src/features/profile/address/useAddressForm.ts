import { useState } from 'react';
import { type Address, addressKinds } from '@/components/form/person/AddressFields';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useForm } from '@/components/form/useForm';
import type { AddressType } from './addressRules';

/** The form for a new address, whose values are kept until it is saved or discarded. */
export function useAddressForm(first: Address) {
  const checks = usePersonChecks<Address>(addressKinds, { optional: ['addressLine2'] });
  const form = useForm(first, checks);
  const [type, setType] = useState<AddressType>();
  const fields = Object.keys(first) as (keyof Address)[];
  return {
    ...form,
    /** The kind of address. Undefined until the member has chosen one. */
    type,
    setType,
    isWritten: fields.some(name => form.values[name] !== first[name]),
    isRight: () => form.check(checks, { every: true }),
    clear: () => {
      form.change(first);
      setType(undefined);
    },
  };
}

export type AddressEntry = ReturnType<typeof useAddressForm>;
