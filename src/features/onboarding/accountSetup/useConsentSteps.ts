/*
 * Turns presses on the consent cards into analytics events and recorded steps. The returned
 * function receives the press and the switch's new state, and passes them to the matching helper.
 * Contact data is read from the store at the time of the press, so a number or address confirmed
 * in the meantime counts.
 */
import { useStore } from 'react-redux';
import type { TellConsent } from '@/features/account/parts';
import { getEmailInfo, getVerifiedInfo } from '@/member/account/contacts';
import { sendEvent } from '@/services/analytics';
import { getAccountSetupItems } from '../events';
import { useRecordStep } from '../useRecordStep';
import { countSetting } from './useContactSteps';

/** The event names the switch's previous state. */
const countMessages = (kind: 'email' | 'sms', isOn: boolean) =>
  sendEvent(`consent_${kind}_${isOn ? 'off' : 'on'}`, {});

/** Logs the consents of a new member as soon as they choose them. */
export function useConsentSteps(): TellConsent {
  const { getState } = useStore<object>();
  const record = useRecordStep(getAccountSetupItems);
  // Choosing paperless while the email address isn't verified is recorded under a name of its own
  // instead of as a plain yes.
  const tellOfPaper = (isOn: boolean) => {
    countSetting(`set paperless ${isOn}`);
    if (!isOn) record('ENROLL_IN_PAPERLESS_NO');
    else if (getEmailInfo(getState()).verified) record('ENROLL_IN_PAPERLESS_YES');
    else record('ENROLL_IN_PAPERLESS_EMAIL_NOT_VERIFIED');
  };
  const tellOfTexts = (isOn: boolean) => {
    countMessages('sms', isOn);
    // Only an explicit false counts as not verified. Without a mobile entry, turning on texts is
    // recorded as a yes.
    const mobile = getVerifiedInfo(getState()).find(({ type }) => type === 'mobile');
    if (!isOn) record('COMMUNICATION_SETTINGS_SMS_NO');
    else if (mobile?.verified === false) record('COMMUNICATION_SETTINGS_MOBILE_PHONE_NOT_VERIFIED');
    else record('COMMUNICATION_SETTINGS_SMS_YES');
  };
  return (press, isOn) => {
    if (press === 'paperless') tellOfPaper(isOn);
    if (press === 'planText') tellOfTexts(isOn);
    if (press === 'planEmail') countMessages('email', isOn);
    if (press === 'partnerPhone' && isOn)
      sendEvent('link_click', { link_type: 'checkbox', link_text: 'zerozuzsms | checked' });
  };
}
