import { lightFormat } from 'date-fns/lightFormat';

/** Days are texts such as "2024-03-05": they sort as they follow each other, and know no time zone. */
export const dayOf = (date: Date) => lightFormat(date, 'yyyy-MM-dd');
