/*
 * Offers to fill an address form with another address that the member already has. The stored
 * addresses are searched for each other type, put into the form's format by `asWritten`, and
 * written into the shared `entry` when a box is ticked. The tick itself is worked out from the
 * last choice and the form's present values.
 */
import { useState } from 'react';
import { CheckBox } from '@/components/form/CheckBox';
import type { Address } from '@/components/form/person/AddressFields';
import { shortZip } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { MemberAddress } from '@/services/member/account';
import { type AddressType, typeOfChange } from '../address/addressRules';
import type { AddressEntry } from '../address/useAddressForm';

/** An existing address in the format for forms. */
export const asWritten = (address: MemberAddress): Address => ({
  addressLine1: address.addressLine1 ?? '',
  addressLine2: address.addressLine2 ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  zipCode: shortZip(address.postalCode),
});

interface CopyBoxesProps {
  entry: AddressEntry;
  type: AddressType;
  addresses: readonly MemberAddress[];
}

/** Checkboxes to copy the home address to the mailing address, or the mailing address to the billing address. */
export function CopyBoxes({ entry, type, addresses }: CopyBoxesProps) {
  const texts = useTexts('myAccount');
  const [copied, setCopied] = useState<AddressType>();
  const labels = {
    mailingAddress: texts.sameAsMailing,
    billing: texts.sameAsBilling,
    permanentAddress: texts.sameAsPermanent,
  };
  const others = (type === 'mailingAddress' ? ['billing'] : ['mailingAddress']) as AddressType[];
  // A form isn't offered its own type: 'billing' gets mailingAddress and permanentAddress,
  // 'mailingAddress' gets billing and permanentAddress, and 'permanentAddress' gets only
  // mailingAddress.
  if (type !== 'permanentAddress') others.push('permanentAddress');

  return others.map(other => {
    const known = addresses.find(address => address.addressLine1 && typeOfChange(address) === other);
    if (!known) return null;
    // The comparison below goes by JSON text, so the form's values must keep the same keys in the
    // same order as `asWritten`.
    const address = asWritten(known);
    // If the member edits the copy, it is no longer the same address.
    const isSame = JSON.stringify(entry.values) === JSON.stringify(address);
    // Two known addresses can be identical, so `copied` makes sure that only the box that was
    // pressed shows a tick. Unticking it leaves the copied text in the form.
    return (
      <CheckBox
        key={other}
        isChecked={copied === other && isSame}
        onChange={isWanted => {
          sendEvent('my account scenario', 'check the box', 'same as checkbox address');
          setCopied(isWanted ? other : undefined);
          if (isWanted) entry.change(address);
        }}
      >
        {labels[other]}
      </CheckBox>
    );
  });
}
