import type { OlderPaymentsTexts } from '../../../src/texts/olderPayments';

export const olderPayments: OlderPaymentsTexts = {
  payAPremium: 'Pagar su prima',
  autopayNoteShort: 'Nosotros la cobramos cada mes',
  howPayingWorks: 'Cómo se paga',
  otherWaysToPay: 'Otras formas de pagar',
  callUs: 'Llámenos',
  chooseAPlan: '¿De qué plan se trata?',
  listbillMessage:
    'Notas: Si su empleador paga sus primas, usted no podrá efectuar un pago. Favor comuníquese con su grupo si tiene preguntas relacionadas a los pagos. Para todos los demás contratos, usted podrá efectuar un pago al seleccionar un contrato.',

  quickPay: 'Pagar {amount} hoy',
  payAnotherAmount: 'Pagar otro importe',
  planPayments: 'Programar pagos',
  paymentOptionUnavailable:
    'El pago automático está activado y paga esta prima. Para pagarla usted, omita o desactive antes el pago automático.',
  noPaymentsDue: 'No tiene nada que pagar por este plan.',
  nothingToPayTitle: 'Nada que pagar',

  paymentNumber: 'Pago {number}',
  chooseAMethod: 'Elija una tarjeta o cuenta',
  addPayment: 'Agregar otro pago',
  removePayment: 'Quitar',
  scheduledPaymentsReached: 'Puede hacer hasta 5 pagos a la vez.',
  cancelOrRemovePayment: '¿Quitar este pago?',
  confirmToRemovePayment: 'Se perderán el importe, el día y la tarjeta que eligió.',
  confirm: 'Confirmar',

  serviceNotAvailable: 'Ahora no podemos mostrar su pago automático.',

  sortBy: 'Ordenar por',
  newestFirst: 'Más recientes',
  oldestFirst: 'Más antiguos',
  highestFirst: 'Importe más alto',
  lowestFirst: 'Importe más bajo',

  payAtAStore: 'Pagar en una tienda',
  showBarcode: 'Mostrar mi código de barras',
  barcode: 'Código de barras para su prima',
  closeBarcode: 'cerrar',
  noBarcode: 'Ahora no hay un código de barras para usted.',
};
