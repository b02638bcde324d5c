import type { ChatFormTexts } from '../../../src/texts/assistantForms';

export const chatForms: ChatFormTexts = {
  submit: 'Enviar',
  cancel: 'Cancelar',
  title_termsAndConditions_accept: 'Acepto las condiciones',
  body_termsAndConditions_text:
    '<p>Calvera Vaska puede cobrar su prima a la tarjeta o cuenta bancaria que usted escriba aquí, el día en que vence, cada mes.</p><p>Puede cambiar la tarjeta, saltar un pago o terminar esto cuando quiera en Pagos, o llamando al 800-555-0142.</p>',
  label_termsAndConditions: 'Condiciones de los pagos automáticos',
  acceptTermsFirst: 'Marque primero la casilla si acepta las condiciones.',
  cardValidationNumberIncomplete: 'Revise lo que escribió. Su banco no conoce esta tarjeta o cuenta.',
};
