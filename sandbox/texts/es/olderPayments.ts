import type { OlderPaymentsTexts } from '../../../src/texts/olderPayments';

export const olderPayments: OlderPaymentsTexts = {
  payAPremium: 'Pagar su prima',
  seePremium: 'Ver su prima',
  autopayNoteShort: 'Nosotros la cobramos cada mes',
  keepYourPlan: 'Su plan el próximo año',
  keepYourPlanNote: 'Cuánto costará y cómo conservarlo',
  otherWaysToPay: 'Otras formas de pagar',
  callUs: 'Llámenos',
  chooseAPlan: '¿De qué plan se trata?',
  listbillMessage:
    'Notas: Si su empleador paga sus primas, usted no podrá efectuar un pago. Favor comuníquese con su grupo si tiene preguntas relacionadas a los pagos. Para todos los demás contratos, usted podrá efectuar un pago al seleccionar un contrato.',

  chooseHowToPay: 'Elegir cómo pagar',
  payAnotherAmount: 'Pagar otro monto',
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
  confirmToRemovePayment: 'Se perderán el monto, el día y la tarjeta que eligió.',
  confirm: 'Confirmar',

  serviceNotAvailable: 'Ahora no podemos mostrar su pago automático.',

  sortBy: 'Ordenar por',
  newestFirst: 'Más recientes',
  oldestFirst: 'Más antiguos',
  highestFirst: 'Monto más alto',
  lowestFirst: 'Monto más bajo',

  payAtAStore: 'Pagar en una tienda',
  showBarcode: 'Mostrar mi código de barras',
  barcode: 'Código de barras para su prima',
  closeBarcode: 'cerrar',
  noBarcode: 'Ahora no hay un código de barras para usted.',

  billedTogether: 'Las últimas facturas, las pague quien las pague',
  pastDue: 'Vencido: {amount}',
  amountDue: 'Por pagar: {amount}',
  automaticDeduction: 'Esta prima se descuenta de su pensión, así que aquí no hay nada que pagar.',
  contact: 'Cómo funciona',

  payInAdvance: 'Pagar por adelantado',
  payInAdvanceNote: 'Varios meses a la vez',
  payInAdvanceTitle: '¿Qué planes quiere pagar por adelantado?',
  eachMonth: '{amount} al mes',
  howManyMonths: '¿Por cuánto tiempo?',
  chooseMonths: 'Elija los meses',
  priceMayChange: 'Su precio puede cambiar el 1 de enero. Si sube, le cobraremos la diferencia.',
  monthsFor: '{months} {months:mes|meses}: {amount}',
  monthsAhead: '{months} {months:mes|meses} por adelantado',
  paysForAll: '{method} paga todos los planes que elija.',
  chooseForEach: 'Elegir para cada plan',
  totalAhead: 'Paga en total',
  paidOnSubmission: 'Se pagará el {date} cuando toque el botón.',
  noPlanOn: 'Active los planes que quiere pagar por adelantado.',
  planIncomplete: 'Elija por cuánto tiempo quiere pagar y con qué.',
  errorNote: 'No hay nada pendiente',
  noDueMessage:
    'Ahora no hay nada que pagar por uno de estos planes. ¿Quiere pagar por adelantado de todos modos?',

  accountAddedSuccessfully: 'Se guardó. Ya puede pagar con ella.',
  autopayChanged: 'El pago automático usa ahora la tarjeta o cuenta que acaba de agregar.',
};
