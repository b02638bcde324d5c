import { lightFormat } from 'date-fns/lightFormat';

/** Days are strings such as "2024-03-05", which sort correctly and have no time zone. */
export const dayOf = (date: Date) => lightFormat(date, 'yyyy-MM-dd');
