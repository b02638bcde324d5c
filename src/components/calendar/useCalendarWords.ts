import { useTranslated } from '@/member/useLanguage';

const english = {
  previousMonth: 'Previous month',
  nextMonth: 'Next month',
  datePattern: 'MM/DD/YYYY',
  openCalendar: (field: string) => `Choose from a calendar: ${field}`,
  closedDay: 'This day can’t be chosen. The calendar shows which ones can.',
  from: 'From',
  to: 'To',
};

const spanish: typeof english = {
  previousMonth: 'Mes anterior',
  nextMonth: 'Mes siguiente',
  datePattern: 'MM/DD/AAAA',
  openCalendar: field => `Elegir en un calendario: ${field}`,
  closedDay: 'Este día no se puede elegir. El calendario muestra cuáles sí.',
  from: 'Desde',
  to: 'Hasta',
};

export const useCalendarWords = () => useTranslated(english, spanish);
