import type { ChatFormTexts } from '../../../src/texts/assistantForms';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';

export const chatForms: ChatFormTexts = {
  submit: 'Enviar',
  cancel: 'Cancelar',
  amountLabel: 'Monto en dólares',
  amountError: 'Escriba un monto de más de $0 así: 1250.00',
  payWith: '¿Con qué quiere pagar?',
  accountType: 'Tipo de cuenta',
  checking: 'Corriente',
  savings: 'Ahorros',
  memberNumberLabel: 'Número de miembro',
  memberNumberError: 'Está en el frente de la tarjeta.',
  memberNotFound: 'No encontramos a ningún miembro con este número y esta fecha de nacimiento. Revise ambos.',
  memberNotChecked: 'No pudimos comprobarlo ahora. Inténtelo de nuevo.',
  title_termsAndConditions_accept: 'Acepto los términos',
  body_termsAndConditions_text: `<p>${company} puede cobrar su prima a la tarjeta o cuenta bancaria indicada arriba, el día en que vence, cada mes.</p><p>Puede cambiar la tarjeta, omitir un pago o desactivar esto cuando quiera en Pagos, o llamando al ${phones.memberServices.number}.</p>`,
  label_termsAndConditions: 'Términos de los pagos automáticos',
  readTerms: 'Leer los términos',
  acceptTermsFirst: 'Marque primero la casilla si acepta los términos.',
  cardValidationNumberIncomplete: 'No pudimos comprobarlo. Revise lo que escribió e inténtelo de nuevo.',
};
