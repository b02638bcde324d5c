import { useSelector } from 'react-redux';
import { settings } from '@/session/settings';

const english = {
  show: 'Show',
  hide: 'Hide',
  invalid: (field?: string) => `Invalid ${field || 'Format'}`,
  close: 'Close',
  previous: 'Previous page',
  next: 'Next page',
  page: (page: number, of: number) => `Page ${page} of ${of}`,
  viewMore: 'View more',
  shownOf: (shown: number, total: number) => `${shown} of ${total}`,
  moreAbout: (subject: string) => `More about ${subject}`,
  choose: 'Choose one',
  previousMonth: 'Previous month',
  nextMonth: 'Next month',
  datePattern: 'MM/DD/YYYY',
  openCalendar: (field: string) => `Choose from a calendar: ${field}`,
  closedDay: 'This day can’t be chosen. The calendar shows which ones can.',
  from: 'From',
  to: 'To',
  between: (from: string | null, to: string | null) =>
    from && to ? `${from} to ${to}` : from ? `From ${from}` : `To ${to}`,
  filterAndSort: 'Filter and sort',
  sortBy: 'Sort by',
  ascending: 'Ascending',
  descending: 'Descending',
  apply: 'Apply',
  clearAll: 'Clear all',
  takeOff: (choice: string) => `Remove ${choice}`,
  search: 'Search',
  clearSearch: 'Clear the search',
};

const spanish: typeof english = {
  show: 'Mostrar',
  hide: 'Ocultar',
  invalid: field => (field ? `Revise este dato: ${field}` : 'Formato incorrecto'),
  close: 'Cerrar',
  previous: 'Página anterior',
  next: 'Página siguiente',
  page: (page, of) => `Página ${page} de ${of}`,
  viewMore: 'Ver más',
  shownOf: (shown, total) => `${shown} de ${total}`,
  moreAbout: subject => `Más información: ${subject}`,
  choose: 'Elija una opción',
  previousMonth: 'Mes anterior',
  nextMonth: 'Mes siguiente',
  datePattern: 'MM/DD/AAAA',
  openCalendar: field => `Elegir en un calendario: ${field}`,
  closedDay: 'Este día no se puede elegir. El calendario muestra cuáles sí.',
  from: 'Desde',
  to: 'Hasta',
  between: (from, to) => (from && to ? `Del ${from} al ${to}` : from ? `Desde el ${from}` : `Hasta el ${to}`),
  filterAndSort: 'Filtrar y ordenar',
  sortBy: 'Ordenar por',
  ascending: 'Ascendente',
  descending: 'Descendente',
  apply: 'Aplicar',
  clearAll: 'Borrar todo',
  takeOff: choice => `Quitar ${choice}`,
  search: 'Buscar',
  clearSearch: 'Borrar la búsqueda',
};

/** The words that belong to the widgets themselves, in the member's language. */
export const useWords = () =>
  useSelector((root: object) => (settings.read(root).languagePreference === 'es' ? spanish : english));
