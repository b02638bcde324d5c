import type { TabBarTexts } from '../../../src/texts/tabBar';

export const tabBar: TabBarTexts = {
  home: 'Inicio',
  findCare: 'Buscar',
  messages: 'Mensajes',
  support: 'Ayuda',
  account: 'Cuenta',
  unread: 'mensajes nuevos',
  discardTitle: '¿Salir del mensaje?',
  discardMessage: 'Lo que escribió todavía no se ha enviado ni guardado.',
  discard: 'Salir',
  keepWriting: 'Seguir escribiendo',
};
