/** The last year with tax forms on that day. They are ready at the end of the following January. */
export const lastTaxYear = (day = new Date()) =>
  day.getFullYear() - (day < new Date(day.getFullYear(), 0, 31) ? 2 : 1);
