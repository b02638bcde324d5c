import type { ChatCardTexts } from '../../../src/texts/assistantCard';

export const chatCard: ChatCardTexts = {
  idCardImage: 'Tarjeta de miembro',
  flipToBack: 'Ver el reverso',
  flipToFront: 'Ver el frente',
  saveIdCard: 'Compartir o imprimir en PDF',
};
