import type { ChatCardTexts } from '../../../src/texts/assistantCard';

export const chatCard: ChatCardTexts = {
  idCardImage: 'ID Card Image',
  flipToBack: 'Flip to Back',
  flipToFront: 'Flip to Front',
  saveIdCard: 'Save as PDF',
};
