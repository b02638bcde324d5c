/*
 * Gives the contact forms two functions that translate their presses into button counts, account
 * settings and recorded steps. They log which kind of contact was handled and what was done, but
 * not the number or address itself. The store is read on each phone press, because the wording
 * depends on whether a number is already known.
 */
import { useStore } from 'react-redux';
import type { TellAddress, TellContact } from '@/features/profile/parts';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { countPress } from '../countPress';
import { getAccountSetupItems } from '../events';
import { useRecordStep } from '../useRecordStep';

export const countSetting = (account_setting: string) => sendEvent('edit_account', { account_setting });

const countBoth = (text: string) => {
  countPress(text);
  countSetting(text);
};

/** The names of the presses on a phone number's card, in the log and in events. */
const PHONES = {
  mobile: {
    save: 'save and verify',
    sent: 'CONTACT_INFO_EDIT_MEMBER_MOBILE_PHONE',
    cancelled: 'MEMBER_MOBILE_PHONE_CANCEL',
  },
  home: {
    save: 'save',
    sent: 'CONTACT_INFO_EDIT_MEMBER_HOME_PHONE',
    cancelled: 'MEMBER_HOME_PHONE_CANCEL',
  },
} as const;

/** Logs what a new member does with their addresses and phone numbers. */
export function useContactSteps() {
  const { getState } = useStore<object>();
  const { change } = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const record = useRecordStep(getAccountSetupItems);

  const tell: TellContact = (press, kind) => {
    // Email returns early because PHONES has no entry for it, and the lookup below needs one.
    if (kind === 'email') {
      if (press === 'send' || press === 'resend') countSetting('set Email');
      if (press === 'check') record('CONTACT_INFO_EMAIL_REQUEST_VERIFICATION');
      return;
    }
    const { save, sent, cancelled } = PHONES[kind];
    const { contacts } = myAccount.read(getState()).myAccountSuccess?.data ?? {};
    // An entry without a value doesn't count as known. With a stored home number an edit is logged
    // as 'update home phone', otherwise as 'set home phone'.
    const isKnown = contacts?.some(({ type, value }) => type === kind && value);
    if (press === 'edit') countBoth(`${isKnown ? 'update' : 'set'} ${kind} phone`);
    if (press === 'save') countBoth(save);
    if (press === 'send' || press === 'resend') countSetting(`set ${kind} phone`);
    // A resend counts as a setting again, but the step is recorded for the first sending only.
    if (press === 'send') record(sent);
    if (press === 'check') record('CONTACT_INFO_MOBILE_PHONE_REQUEST_VERIFICATION');
    if (press === 'cancel') {
      countBoth('cancel');
      record(cancelled);
    }
  };

  const tellOfAddress: TellAddress = (press, type) => {
    const isBilling = type === 'billing';
    if (press === 'edit' || press === 'cancel') {
      countPress(press === 'edit' ? change : cancel);
      record(isBilling ? 'CONTACT_INFO_EDIT_MEMBER_BILLING' : 'CONTACT_INFO_EDIT_MEMBER_MAILING');
    }
    // Saving records a step and checking or agreeing counts a setting, so no single press here
    // does both.
    if (press === 'save') record(isBilling ? 'ADD_MEMBER_BILING' : 'ADD_MEMBER_MAILING');
    if (press === 'check' || press === 'agree') countSetting('set address');
  };
  return { tell, tellOfAddress };
}
