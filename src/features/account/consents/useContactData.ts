/*
 * Returns a handler that logs the press and then opens the contact information under its menu
 * label. The `digital` layout skips the log but still navigates.
 */
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useConsentEvent } from './useConsentEvent';

/** The way to where addresses and numbers are changed and confirmed. */
export function useContactData() {
  const { navigate } = useModule<typeof layouts.navreimagined>();
  const { personalInformationMenuLabel } = useTexts('myAccount');
  const tell = useConsentEvent();
  return () => {
    tell('COMMUNICATION PREFERENCES CONTACT INFORMATION');
    navigate('myAccountDetailPages', {
      data: { key: 'contactInformation' },
      parentLabel: personalInformationMenuLabel,
    });
  };
}
