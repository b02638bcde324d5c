import type { AccountSetupTexts } from '../../../../src/texts/onboarding/accountSetup';

export const accountSetup: AccountSetupTexts = {
  contactStep: 'Sus datos',
  paperlessStep: 'Cartas',
  preferencesStep: 'Mensajes y llamadas',
  skipButton: 'Omitir',

  paperlessTitle: '¿Cartas en la aplicación o en papel?',
  communicationSetting: 'Cómo podemos comunicarnos con usted',
  communicationSettingTitle: 'Usted decide qué le enviamos y si podemos llamarle.',

  verificationPhoneCodeTitle: '¿Es este su número?',
  verificationPhoneCodeDesc:
    'Le enviaremos un código de 6 dígitos al [number]. Su compañía de teléfono puede cobrar el mensaje.',
  enterPhoneCodeTitle: 'Escriba el código',
  enterPhoneCodeDesc: 'Lo encuentra en nuestro mensaje de texto al [number].',
};
