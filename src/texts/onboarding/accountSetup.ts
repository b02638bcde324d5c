export interface AccountSetupTexts {
  communicationSetting: string;
}
