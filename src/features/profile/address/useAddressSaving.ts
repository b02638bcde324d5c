import { useFirstLook } from '@/components/form/useFirstLook';
import { useSending } from '@/components/form/useSending';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { useLookUp } from '../useLookUp';
import type { AddressType } from './addressRules';
import type { ChosenAddress } from './postalChoices';

/** Saves a new address. If the answer is lost or unclear, the account is checked. */
export function useAddressSaving(
  type: AddressType,
  chosen: ChosenAddress | undefined,
  { isWritten, onSaved }: { isWritten: boolean; onSaved: () => void },
) {
  const texts = useTexts('myAccount');
  const lookUp = useLookUp();
  const kind = type === 'billing' ? 'billingAddress' : type;
  const sending = useSending(myAccount.actions.changeUpdateAddressRequest, {
    isWritten,
    words: {
      sent: texts.updateAddressSuccess,
      refused: texts.updateAddressFailure,
      unknown: texts.updateAddressUnknown,
    },
    hasArrived: () =>
      lookUp(({ addresses = [] }) =>
        addresses.some(
          address =>
            address.type === kind &&
            address.addressLine1 === chosen?.addressLine1 &&
            address.postalCode?.startsWith(chosen?.zipCode ?? ''),
        ),
      ),
    succeeded: onSaved,
  });
  useFirstLook(sending);
  return { ...sending, save: () => chosen && sending.send({ ...chosen, type }) };
}
