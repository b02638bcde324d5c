import { formatCount } from '@/format/formatCount';
import { useTranslated } from '@/member/useLanguage';

const english = {
  show: 'Show',
  hide: 'Hide',
  invalid: (field?: string) => `Invalid ${field || 'Format'}`,
  close: 'Close',
  previous: 'Previous page',
  next: 'Next page',
  page: (page: number, of: number) => `Page ${page} of ${of}`,
  sideBySide: 'Pages side by side',
  viewMore: 'View more',
  shownOf: (shown: number, total: number) => `${formatCount(shown)} of ${formatCount(total)}`,
  moreAbout: (subject: string) => `More about ${subject}`,
  choose: 'Choose one',
  person: 'Person',
  step: (step: number, of: number) => `Step ${step} of ${of}`,
  goOn: 'Continue',
  waiting: 'Still waiting for an answer',
};

const spanish: typeof english = {
  show: 'Mostrar',
  hide: 'Ocultar',
  invalid: field => (field ? `Revise este dato: ${field}` : 'Formato incorrecto'),
  close: 'Cerrar',
  previous: 'Página anterior',
  next: 'Página siguiente',
  page: (page, of) => `Página ${page} de ${of}`,
  sideBySide: 'Páginas una al lado de la otra',
  viewMore: 'Ver más',
  shownOf: (shown, total) => `${formatCount(shown)} de ${formatCount(total)}`,
  moreAbout: subject => `Más información: ${subject}`,
  choose: 'Elija una opción',
  person: 'Persona',
  step: (step, of) => `Paso ${step} de ${of}`,
  goOn: 'Continuar',
  waiting: 'Seguimos esperando respuesta',
};

/** The texts of the widgets that all pages share, in the member's language. */
export const useWords = () => useTranslated(english, spanish);
