/*
 * Holds the texts for the calendar and for choosing times, in English and Spanish. Both tables go
 * to `useTranslated` together, so components get their words from this one hook. Texts with a
 * changing part are functions, which lets each language put that part where its grammar needs it.
 */
import { useTranslated } from '@/member/useLanguage';

const english = {
  previousMonth: 'Previous month',
  nextMonth: 'Next month',
  datePattern: 'MM/DD/YYYY',
  openCalendar: (field: string) => `Choose from a calendar: ${field}`,
  unclearDay: (example: string) => `Write the day like this: ${example}`,
  closedDay: 'This day can’t be chosen. The calendar shows which ones can.',
  from: 'From',
  to: 'To',
  timesOn: (day: string) => `Times on ${day}`,
  upTo: (count: number) => `Choose up to ${count}, the one you like best first.`,
  allChosen: (count: number) => `You have chosen ${count}. To choose another, remove one.`,
  taken: (time: string) => `${time}, taken`,
  takenAreCrossedOut: 'Crossed out: taken',
  easternTime: 'These times are Eastern Time. Your phone is in another time zone.',
  officeTime: 'These are the times at the office. Your phone is in another time zone.',
};

/**
 * `typeof english` makes the compiler reject a missing or extra key here and gives the parameters
 * their types, so a new text must be added to both tables.
 */
const spanish: typeof english = {
  previousMonth: 'Mes anterior',
  nextMonth: 'Mes siguiente',
  datePattern: 'MM/DD/AAAA',
  openCalendar: field => `Elegir en un calendario: ${field}`,
  // Names the order month, day, year besides the example, because 03/04 alone could also be read
  // day first.
  unclearDay: example => `Escriba el día así: mes/día/año, como ${example}`,
  closedDay: 'Este día no se puede elegir. El calendario muestra cuáles sí.',
  from: 'Desde',
  to: 'Hasta',
  timesOn: day => `Horas del ${day}`,
  upTo: count => `Elija hasta ${count}, empezando por la que prefiera.`,
  allChosen: count => `Ya eligió ${count}. Para elegir otra, quite una.`,
  taken: time => `${time}, ocupada`,
  takenAreCrossedOut: 'Tachadas: ocupadas',
  easternTime: 'Son horas del Este. Su teléfono está en otra zona horaria.',
  officeTime: 'Son las horas del consultorio. Su teléfono está en otra zona horaria.',
};

export const useCalendarWords = () => useTranslated(english, spanish);
