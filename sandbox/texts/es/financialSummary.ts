/*
 * Holds the Spanish texts for a health savings account and for premium money the plan pays back.
 */
import type { FinancialSummaryTexts } from '../../../src/texts/financialSummary';

/**
 * `notKnown` is for a figure that cannot be given now, `empty` for a member without an account;
 * swapping them would tell someone with savings that there are none. `[years]` is a slot and can
 * name more than one year.
 */
export const financialSummary: FinancialSummaryTexts = {
  hsaHeader: 'Cuenta de ahorros para la salud,',
  balance: 'Saldo disponible',
  contributions: 'Depositado este año',
  distributions: 'Retirado este año',
  notKnown: 'No lo sabemos ahora',
  accountNumber: 'Número de cuenta',
  status: 'Estado',
  open: 'Abierta',
  closed: 'Cerrada',
  accountPage: 'Administrar su cuenta',
  mlrTitle: 'Dinero que le devuelve el plan',
  year: 'Año del plan',
  eligible: 'Puede recibir de vuelta una parte de su prima.',
  checkBenefit: 'Su empleador le dirá cómo se paga.',
  rebateFor:
    'Gastamos en atención menos de lo previsto de su prima; por eso puede recibir una parte de vuelta por [years].',
  rebatePage: 'Ver sus reembolsos',
  empty: 'Todavía no tiene ahorros para la salud',
  emptyMessage:
    'Algunos planes incluyen una cuenta para gastos de salud, libre de impuestos. Cuando tenga una, aquí verá su saldo.',
};
