/*
 * Holds the Spanish wording around accepting or declining the terms, along with notices about
 * outside links, the phone's wallet and signing in by face or fingerprint. The terms themselves
 * are not among these texts.
 */
import type { TermsTexts } from '../../../src/texts/tou';

/**
 * biometricsDisclaimerIOS is one string whose points are separated by "•", not by line breaks. It
 * quotes the name of the control that deletes the data on the device, so that quote has to change
 * when the control's label does.
 */
export const tou: TermsTexts = {
  termsOfUseHeader: 'Términos de uso',
  iAgree: 'Leí los términos y los acepto.',
  clicktheCheckbox: 'Primero marque la casilla: indica que leyó los términos.',
  readToTheEnd: 'Lea hasta el final para continuar.',
  notSaved: 'No pudimos guardar su respuesta. Inténtelo otra vez.',
  declineTitle: 'La aplicación necesita su aceptación',
  declineMessage:
    'Sin ella no podemos mostrar su plan aquí. Su cobertura no cambia, y siempre puede llamarnos.',
  leaveApp: 'Cerrar sesión',
  backToTerms: 'Volver a los términos',
  thirdPartyLink:
    'Este enlace lleva al sitio web de otra compañía, que tiene sus propios términos y reglas de privacidad.',
  wallet: 'Quien pueda abrir la billetera de este teléfono podrá ver su tarjeta de miembro.',
  biometricsDisclaimerIOS:
    'Con su acuerdo, este dispositivo guarda lo que usted ha marcado: su usuario, o una llave que abre su sesión cuando el teléfono reconoce su cara o su huella. Nunca guarda su contraseña, y nosotros nunca vemos su cara ni su huella. • Todas las personas cuya cara o huella conoce este teléfono podrán abrir su plan y leer sus datos de salud. No acepte en un dispositivo que comparte. • Puede desactivarlo cuando quiera en la página donde inicia sesión, con “Borrar mis datos de este dispositivo”.',
};
