import type { AccountSetupTexts } from '../../../../src/texts/onboarding/accountSetup';

export const accountSetup: AccountSetupTexts = {
  contactStep: 'Sus datos',
  paperlessStep: 'Cartas',
  preferencesStep: 'Mensajes y llamadas',
  skipPage: 'Omitir',

  paperlessTitle: '¿Cartas en la aplicación o en papel?',
  communicationSetting: '¿Qué podemos enviarle?',
  communicationSettingTitle:
    'Usted decide qué le enviamos y si podemos llamarle. Nada cambia hasta que guarde.',

  verificationPhoneCodeTitle: '¿Es [number] su número?',
  notMyNumber: 'No, cambiarlo',
  verificationPhoneCodeDesc:
    'Le enviaremos un código de 6 dígitos por mensaje de texto. Su compañía de teléfono puede cobrarlo.',
  enterPhoneCodeTitle: 'Escriba el código',
  enterPhoneCodeDesc: 'Lo encuentra en nuestro mensaje de texto al [number].',
};
