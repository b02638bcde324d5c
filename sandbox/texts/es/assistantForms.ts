import type { ChatFormTexts } from '../../../src/texts/assistantForms';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';

export const chatForms: ChatFormTexts = {
  submit: 'Enviar',
  cancel: 'Cancelar',
  amountLabel: 'Importe en dólares',
  amountError: 'Escriba más de $0.',
  payWith: '¿Con qué quiere pagar?',
  accountType: 'Tipo de cuenta',
  checking: 'Corriente',
  savings: 'Ahorros',
  memberNumberLabel: 'Número de miembro',
  memberNumberError: 'Está en el frente de la tarjeta.',
  memberNotFound: 'No conocemos a nadie con este número y esta fecha. Revise ambos.',
  memberNotChecked: 'No pudimos comprobarlo ahora. Inténtelo de nuevo.',
  title_termsAndConditions_accept: 'Acepto las condiciones',
  body_termsAndConditions_text: `<p>${company} puede cobrar su prima a la tarjeta o cuenta bancaria indicada arriba, el día en que vence, cada mes.</p><p>Puede cambiar la tarjeta, saltar un pago o terminar esto cuando quiera en Pagos, o llamando al ${phones.memberServices.number}.</p>`,
  label_termsAndConditions: 'Condiciones de los pagos automáticos',
  readTerms: 'Leer las condiciones',
  acceptTermsFirst: 'Marque primero la casilla si acepta las condiciones.',
  cardValidationNumberIncomplete: 'No pudimos comprobarlo. Revise lo que escribió e inténtelo de nuevo.',
};
