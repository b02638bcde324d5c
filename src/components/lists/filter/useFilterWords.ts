/*
 * Holds the words of the filter controls in English and Spanish; the hook hands both sets to
 * `useTranslated`. Some entries are functions, because their wording depends on a value.
 */
import { useTranslated } from '@/member/useLanguage';

const english = {
  // Needs at least one of the two dates: the last branch takes for granted that `to` is there.
  between: (from: string | null, to: string | null) =>
    from && to ? `${from} to ${to}` : from ? `From ${from}` : `To ${to}`,
  filter: 'Filter',
  filterAndSort: 'Filter and sort',
  sortBy: 'Sort by',
  filterBy: 'Filter by',
  documentKind: 'Kind of document',
  ascending: 'Ascending',
  descending: 'Descending',
  apply: 'Apply',
  clearAll: 'Clear all',
  takeOff: (choice: string) => `Remove ${choice}`,
  search: 'Search',
  clearSearch: 'Clear the search',
  // Zero takes the plural: "0 suggestions".
  suggestions: (count: number) => (count === 1 ? '1 suggestion' : `${count} suggestions`),
};

/**
 * Typed after the English set, so a missing entry doesn't compile.
 */
const spanish: typeof english = {
  between: (from, to) => (from && to ? `Del ${from} al ${to}` : from ? `Desde el ${from}` : `Hasta el ${to}`),
  filter: 'Filtrar',
  filterAndSort: 'Filtrar y ordenar',
  sortBy: 'Ordenar por',
  filterBy: 'Filtrar por',
  documentKind: 'Tipo de documento',
  ascending: 'Ascendente',
  descending: 'Descendente',
  apply: 'Aplicar',
  clearAll: 'Borrar todo',
  takeOff: choice => `Quitar ${choice}`,
  search: 'Buscar',
  clearSearch: 'Borrar la búsqueda',
  suggestions: count => (count === 1 ? '1 sugerencia' : `${count} sugerencias`),
};

export const useFilterWords = () => useTranslated(english, spanish);
