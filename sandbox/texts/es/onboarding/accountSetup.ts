import type { AccountSetupTexts } from '../../../../src/texts/onboarding/accountSetup';

export const accountSetup: AccountSetupTexts = {
  communicationSetting: 'Cómo podemos comunicarnos con usted',
};
