import type { ChatClaimTexts } from '../../../src/texts/assistantClaims';

export const chatClaims: ChatClaimTexts = {
  label_claimServices: 'Servicios',
};
