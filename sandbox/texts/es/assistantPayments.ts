import type { ChatPaymentTexts } from '../../../src/texts/assistantPayments';

export const chatPayments: ChatPaymentTexts = {
  paymentHistoryTableHeader: 'Sus pagos anteriores',
  pymtReceivedDt: 'Recibido el',
  confirmationNumber: 'Número de confirmación',
  paymentAmount: 'Monto',
  originalPaymentAmount: 'Monto pagado al principio',
  amountRefunded: 'Reembolsado',
  paymentStatus: 'Estado',
};
