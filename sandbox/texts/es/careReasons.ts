import type { CareReasonTexts } from '../../../src/texts/careReasons';

export const careReasons: CareReasonTexts = {
  contactError: 'Puede tener hasta 2 contactos de emergencia. Quite uno para agregar otro.',
  inviteMemberMsg:
    'Hasta 2 personas pueden hacer cambios por usted. Dele a esta persona acceso solo para ver.',
  invalidReq: 'Hay un dato incorrecto en la solicitud. Revísela e inténtelo de nuevo.',
  memberReqError: 'Su plan no tiene cobertura en la fecha elegida. Elija otra.',
  recordNotFound: 'No encontramos a este proveedor. Elija otro o llámenos.',
  eABServices: 'No pudimos enviar la solicitud. Llame al número que aparece en su tarjeta de miembro.',
  descEAB: 'No pudimos enviar la solicitud. Llame al número que aparece en su tarjeta de miembro.',
  invalidReqError: 'No es posible empezar en esta fecha. Elija otra.',
  unableReqError: 'Usted no tenía cobertura en la fecha elegida. Elija otra.',
  providerSame: 'Ya es su médico de cabecera.',
  providerNotValid: 'Este médico no puede ser su médico de cabecera. Elija otro.',
  serviceError: 'No pudimos cargar esta información. Inténtelo más tarde.',
  oppsError: 'No pudimos completar su solicitud. Inténtelo más tarde.',
};
