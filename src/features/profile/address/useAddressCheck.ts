import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Address } from '@/components/form/person/AddressFields';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import type { StandardFailure } from '@/slices/call';
import { ask } from '@/slices/flowMiddleware';
import type { AddressType } from './addressRules';
import { type PostalChoices, postalChoices, streetLine } from './postalChoices';

const reasonIn = (failure: unknown) => {
  const reason: unknown = (failure as StandardFailure | undefined)?.response.data?.data;
  return typeof reason === 'string' ? reason : '';
};

/** Asks the postal service whether an address exists, and how it is spelt. */
export function useAddressCheck() {
  const texts = useTexts('myAccount');
  const store = useStore<object>();
  const [choices, setChoices] = useState<PostalChoices>();
  const [problem, setProblem] = useState<string>();

  const check = async (addressType: AddressType, address: Address) => {
    setProblem(undefined);
    const { city, state, zipCode: postalCode } = address;
    const question = { addressType, addressLine1: streetLine(address), city: city.trim(), state, postalCode };
    const outcome = await ask(store, myAccount.actions.actionValidateAddressRequest(question));
    if (outcome.ended === 'succeeded') setChoices(postalChoices(address, outcome.answer?.data?.Address));
    else if (outcome.ended === 'failed') {
      const reason = reasonIn(outcome.failure);
      const isUnknownHouse = reason === 'HOUSE NUMBER RANGE FAILURE';
      setProblem(isUnknownHouse ? texts.invalidAddress : reason || texts.addressNotChecked);
    }
  };
  return { choices, problem, check, forget: () => setChoices(undefined) };
}
