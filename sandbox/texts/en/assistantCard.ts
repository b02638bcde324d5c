/*
 * Names the ID card image and the actions to flip or share it.
 */
import type { ChatCardTexts } from '../../../src/texts/assistantCard';

export const chatCard: ChatCardTexts = {
  idCardImage: 'ID card',
  flipToBack: 'Show back',
  flipToFront: 'Show front',
  saveIdCard: 'Share or print as PDF',
};
