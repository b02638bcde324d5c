import { extensionOf } from '@/native/files/fileType';
import type { LegalDocument } from '@/services/member/aboutMember';

/** In bytes: sizes are rounded to thousandths of what the plan takes, 0.6 MB. */
export const LARGEST = 599_499;
export const MOST_PAPERS = 15;

export const KINDS = ['POA', 'LIVING_WILL', 'GUARDIANSHIP', 'HEALTH_PROXY', 'OTHER'] as const;
export type PaperKind = (typeof KINDS)[number];

/** Such as "pdf". Some papers were kept without one. */
const kindOf = ({ fileType, documentName }: LegalDocument) => extensionOf(documentName, fileType);

export const isPdf = (paper: LegalDocument) => kindOf(paper) === 'pdf';

/** A paper is saved as what it is, under its own name. */
export function fileOf(paper: LegalDocument, base64: string) {
  const title = paper.documentName?.replace(/\.[^.]*$/, '') || 'Document';
  return { base64, title, extension: kindOf(paper) };
}
