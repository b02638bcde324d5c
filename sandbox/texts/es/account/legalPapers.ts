import type { LegalPaperTexts } from '../../../../src/texts/account/legalPapers';

export const legalPapers: LegalPaperTexts = {
  uploadDoc: 'Agregar un documento',
};
