/*
 * Holds the map's phrases in English and Spanish and lets `useTranslated` choose between them.
 */
import { useTranslated } from '@/member/useLanguage';

const english = {
  map: 'Map',
  unavailable: 'The map can’t be shown right now.',
  skip: 'Skip the map',
  closer: 'Zoom in',
  wider: 'Zoom out',
  // The count excludes the first: five markers give "1 and 4 more".
  more: (first: string, count: number) => `${first} and ${count} more`,
};

const spanish: typeof english = {
  map: 'Mapa',
  unavailable: 'Ahora no podemos mostrar el mapa.',
  skip: 'Saltar el mapa',
  closer: 'Acercar',
  wider: 'Alejar',
  more: (first, count) => `${first} y ${count} más`,
};

export const useMapWords = () => useTranslated(english, spanish);
