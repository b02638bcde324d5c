import type { AccountSetupTexts } from '../../../../src/texts/onboarding/accountSetup';

export const accountSetup: AccountSetupTexts = {
  communicationSetting: 'How we may reach you',
};
