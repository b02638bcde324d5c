import type { LegalPaperTexts } from '../../../../src/texts/account/legalPapers';

export const legalPapers: LegalPaperTexts = {
  uploadDoc: 'Add a paper',
};
