import type { AccountSetupTexts } from '../../../../src/texts/onboarding/accountSetup';

export const accountSetup: AccountSetupTexts = {
  contactStep: 'Your details',
  paperlessStep: 'Letters',
  preferencesStep: 'Messages and calls',
  skipPage: 'Skip',

  paperlessTitle: 'Letters in the app, or on paper?',
  communicationSetting: 'What may we send you?',
  communicationSettingTitle:
    'You decide what we send, and whether we may call. Nothing changes until you save.',

  verificationPhoneCodeTitle: 'Is [number] your number?',
  notMyNumber: 'No, change it',
  verificationPhoneCodeDesc: 'We’ll text you a 6-digit code. Your phone company may charge for it.',
  enterPhoneCodeTitle: 'Type the code',
  enterPhoneCodeDesc: 'You find it in our text message to [number].',
};
