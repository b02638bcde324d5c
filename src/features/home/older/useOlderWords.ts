/*
 * Holds the older home's own texts in English and Spanish, and hands both sets to `useTranslated`,
 * which gives components the words to show.
 */
import { useTranslated } from '@/member/useLanguage';

const english = {
  myProfile: 'Click to go to My Profile Page',
  yourShortcuts: 'Your shortcuts',
  // `chosen(3, 8)` gives '3 of 8 on your home'.
  chosen: (count: number, all: number) => `${count} of ${all} on your home`,
  editHint: 'Press a tile to add or remove it. Those without a sign always stay.',
  save: 'Save',
  notSaved: 'Your shortcuts weren’t saved',
  notSavedMessage: 'What you chose is still here. Please try again in a moment.',
  noticeTitle: 'Shots that cost you nothing',
  notice: 'Your plan pays in full for this season’s flu and COVID-19 vaccines.',
};

/**
 * The type makes the compiler reject a text that is missing here, and gives `chosen` its parameter
 * types. A new English text therefore needs a Spanish one.
 */
const spanish: typeof english = {
  myProfile: 'Ir a la página de mi perfil',
  yourShortcuts: 'Sus accesos directos',
  chosen: (count, all) => `${count} de ${all} en su página de inicio`,
  editHint: 'Toque un acceso para agregarlo o quitarlo. Los que no tienen signo siempre se quedan.',
  save: 'Guardar',
  notSaved: 'Sus accesos directos no se guardaron',
  notSavedMessage: 'Lo que eligió sigue aquí. Inténtelo de nuevo en un momento.',
  noticeTitle: 'Vacunas que no le cuestan nada',
  notice: 'Su plan paga por completo las vacunas de esta temporada contra la gripe y el COVID-19.',
};

export const useFrogWords = () => useTranslated(english, spanish);
