import type { ChatCardTexts } from '../../../src/texts/assistantCard';

export const chatCard: ChatCardTexts = {
  idCardImage: 'Imagen de la tarjeta',
  flipToBack: 'Ver el reverso',
  flipToFront: 'Ver el frente',
  saveIdCard: 'Guardar como PDF',
};
