import type { AccountSetupTexts } from '../../../../src/texts/onboarding/accountSetup';

export const accountSetup: AccountSetupTexts = {
  contactStep: 'Your details',
  paperlessStep: 'Letters',
  preferencesStep: 'Messages and calls',
  skipButton: 'Skip',

  paperlessTitle: 'Letters in the app, or on paper?',
  communicationSetting: 'How we may reach you',
  communicationSettingTitle: 'You decide what we send, and whether we may call.',

  verificationPhoneCodeTitle: 'Is this your number?',
  verificationPhoneCodeDesc: 'We’ll text a 6-digit code to [number]. Your phone company may charge for it.',
  enterPhoneCodeTitle: 'Type the code',
  enterPhoneCodeDesc: 'You find it in our text message to [number].',
};
