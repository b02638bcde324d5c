import type { With } from '../fill';

export interface AccountSetupTexts {
  /** In a word, beside the progress. */
  contactStep: string;
  paperlessStep: string;
  preferencesStep: string;
  skipPage: string;

  paperlessTitle: string;
  communicationSetting: string;
  communicationSettingTitle: string;

  /** Before the code is sent, and while it is typed. */
  verificationPhoneCodeTitle: With<'number'>;
  notMyNumber: string;
  verificationPhoneCodeDesc: string;
  enterPhoneCodeTitle: string;
  enterPhoneCodeDesc: With<'number'>;
}
