import { useTrackPress } from '@/member/useTrackPress';
import { type ContactPage, useContactEvent } from '../useContactEvent';
import type { AddressPress, TellAddress } from './addressRules';

const PAGE: ContactPage = 'PERSONAL_INFORMATION_CONTACT_INFORMATION';

const EVENTS: Readonly<Partial<Record<AddressPress, readonly [event: string, page?: ContactPage]>>> = {
  edit: ['EDIT ADDRESS'],
  cancel: ['EDIT MAILING ADDRESS CANCEL'],
  save: ['EDIT ADDRESS SAVE'],
  useEntered: ['EDIT USE THE ADDRESS I ENTERED SAVE', PAGE],
  useRecommended: ['EDIT USE USPS RECOMMENDED ADDRESS SAVE', PAGE],
  agree: ['EDIT ADDRESS AGREE TERMS AND CONDITIONS', PAGE],
  openGuide: ['EDIT ADDRESS THIS GUIDE', PAGE],
};

/** Logs presses on the account's own page. */
export function useAddressLog(): TellAddress {
  const tell = useContactEvent();
  const trackPress = useTrackPress();
  return press => {
    if (press === 'edit' || press === 'cancel')
      trackPress({
        capability: 'My_Account',
        subCapability: 'PERSONAL_INFORMATION_LANDING_PAGE',
        subSubCapability: 'EDIT_ADDRESS',
      });
    const event = EVENTS[press];
    if (event) tell(...event);
  };
}
