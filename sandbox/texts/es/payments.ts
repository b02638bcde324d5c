import type { PaymentsTexts } from '../../../src/texts/payments';

export const payments: PaymentsTexts = {
  formValidationError: 'Revise los campos siguientes.',
  fieldRequiredMessage: 'Complete este campo.',
  invalidEmail: 'Escriba un correo como nombre@ejemplo.com.',
  invalidContact: 'Escriba un teléfono con sus 10 dígitos.',
  amountRequired: 'Escriba cuánto quiere pagar.',
  negativeAmount: 'Escriba un importe mayor que $0.00.',
  dateRequired: 'Elija el día del pago.',
  dateTooLate: 'Elija un día que no pase del {date}.',
  methodRequired: 'Elija una tarjeta o una cuenta bancaria.',
  consentRequired: 'Marque la casilla para continuar.',

  allowedCharacters: 'Use solo letras, tal como aparece en la tarjeta o la cuenta.',
  invalidCardNumber: 'Revise el número: tiene de 13 a 16 dígitos.',
  invalidSecurityCode: 'Escriba los 3 o 4 dígitos del código de seguridad.',
  invalidExpiry: 'Escriba el mes y el año como en la tarjeta, por ejemplo 09/29.',
  expiredMonth: 'Esta tarjeta venció hace unos meses. Use otra.',
  expiredYear: 'Esta tarjeta ya venció. Use otra.',
  characterLengthError: 'Escriba el número de cuenta: de 4 a 17 dígitos.',
  nineCharactersLengthError: 'Escriba el número de ruta: 9 dígitos.',
  incorrect_number: 'El número de la tarjeta no es correcto. Revíselo.',
  incorrect_cvc: 'El código de seguridad no es correcto. Revíselo.',
  expired_card: 'Esta tarjeta ya venció. Use otra.',
  incorrect_routing: 'El número de ruta no es correcto. Revíselo.',
  methodNotChecked: 'Ahora no pudimos comprobarlo. No se guardó nada. Inténtelo de nuevo.',
  bankAccountExists: 'Ya tiene guardada esta cuenta bancaria.',

  bankAccount: 'Cuenta bancaria',
  schedulePaymentEndingIn: 'terminada en',
  addPaymentMethodEndingIn: 'terminada en',
  paymentMethodExpDt: 'Vence',

  recentPaymentAlert:
    '<b>Pago reciente:</b> El {date} pagó {amount}. Si paga algo más ahora, se descontará de lo que le quede por pagar este año.',
  duplicatePaymentAlert:
    '<b>Ya hay un pago previsto:</b> El {nextScheduleDate} se pagarán {amount}. ¿Quiere pagar también esto?',
  duplicatePaymentSameDetailsAlert:
    '<b>El pago automático está activado:</b> esta factura se paga sola. Con un pago para otro día la pagaría dos veces.',

  paymentRefused: 'No se aceptó este pago. No se cobró nada.',
  paymentNotMade: 'Su pago no nos llegó. Puede intentarlo de nuevo: no se le cobrará dos veces.',
  paymentNotKnown: 'Todavía no sabemos si su pago llegó. No pague otra vez, por favor: lo averiguamos.',

  emailSentNotification: 'Le enviamos el recibo por correo electrónico.',
  textSentNotification: 'Le enviamos el recibo por mensaje de texto.',
};
