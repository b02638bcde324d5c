import { listOf, rowsOf } from '../../care/table';
import type { Topic } from '../topic';
import { payments } from './payments';

/** More ways to ask what payments answer: a question that they know | how else it is put. */
export const bills: readonly Topic[] = rowsOf(`
  how much do i owe | how much do i have to pay, why is my bill so high, my premium went up, two bills, cuanto tengo que pagar, cuanto me toca pagar, me llego una cuenta muy alta, subio mi prima, dos facturas
  pay my bill | pay online, where do i pay, pagar en linea, como pago, como pago en linea, donde pago
  cant pay | behind on payments, fell behind, need more time for my bill, atrasado con los pagos, me atrase
`).map(([known = '', asked = '']) => {
  const topic = payments.find(payment => listOf(payment.asked).includes(known));
  if (!topic) throw new Error(`Payments don’t answer "${known}"`);
  return { ...topic, asked };
});
