import type { With } from '../fill';

export interface AccountSetupTexts {
  /** The short names of the steps, next to the progress. */
  contactStep: string;
  paperlessStep: string;
  preferencesStep: string;
  skipPage: string;

  paperlessTitle: string;
  communicationSetting: string;
  communicationSettingTitle: string;

  /** Before the code is sent, and while it is being entered. */
  verificationPhoneCodeTitle: With<'number'>;
  notMyNumber: string;
  verificationPhoneCodeDesc: string;
  enterPhoneCodeTitle: string;
  enterPhoneCodeDesc: With<'number'>;
}
