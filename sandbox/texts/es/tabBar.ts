/*
 * Provides short Spanish labels for the tabs and for unread messages.
 */
import type { TabBarTexts } from '../../../src/texts/tabBar';

export const tabBar: TabBarTexts = {
  home: 'Inicio',
  findCare: 'Atención',
  messages: 'Mensajes',
  support: 'Ayuda',
  account: 'Cuenta',
  unread: 'mensajes sin leer',
};
