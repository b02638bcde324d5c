/*
 * Gives the general Spanish messages for success, failure and information that can't be shown.
 */
import type { ServiceMessageTexts } from '../../../src/texts/serviceMsgs';

export const serviceMsgs: ServiceMessageTexts = {
  success: 'Listo',
  somethingWrong: 'Algo salió mal. Inténtelo otra vez.',
  serviceError: 'Ahora no podemos mostrar esta información. Inténtelo más tarde.',
};
