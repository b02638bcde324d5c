/*
 * Adds up four amounts over a list of claims and writes each sum as a labelled line in dollars, in
 * the order of FIGURES.
 */
import type { ClaimPaid } from '../../src/services/member/claims';
import type { Language } from '../../src/services/member/session';
import { words } from '../words';
import { dollars } from '../writing';

const FIGURES = [
  ['providerBilled', words('Billed', 'Facturado')],
  ['memberDiscount', words('Your discount', 'Su descuento')],
  ['calveraVaskaPaid', words('Your plan paid', 'Su plan pagó')],
  ['totalMemberResponsibility', words('You pay', 'Usted paga')],
] as const;

/** What was billed for these claims, and who pays it. */
export const figuresOf = (paid: readonly ClaimPaid[], language: Language) =>
  FIGURES.map(([field, name]) => {
    // A missing amount counts as 0, so an empty list still gives four lines, with sums of 0.
    const sum = paid.reduce((total, one) => total + Number(one[field] ?? 0), 0);
    return `${name[language]}: ${dollars(sum)}`;
  });
