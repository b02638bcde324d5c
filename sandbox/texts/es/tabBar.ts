import type { TabBarTexts } from '../../../src/texts/tabBar';

export const tabBar: TabBarTexts = {
  home: 'Inicio',
  findCare: 'Buscar',
  messages: 'Mensajes',
  support: 'Ayuda',
  account: 'Cuenta',
  unread: 'mensajes sin leer',
};
