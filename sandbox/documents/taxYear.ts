/** The last year whose tax forms are there on a day: they are made at the end of the January after it. */
export const lastTaxYear = (day = new Date()) =>
  day.getFullYear() - (day < new Date(day.getFullYear(), 0, 31) ? 2 : 1);
