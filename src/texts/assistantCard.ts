/** The ID card in the conversation. */
export interface ChatCardTexts {
  idCardImage: string;
  flipToBack: string;
  flipToFront: string;
  saveIdCard: string;
}
