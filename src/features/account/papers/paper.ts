import { extensionOf } from '@/native/files/fileType';
import type { LegalDocument } from '@/services/member/aboutMember';

/** In bytes. The plan accepts 0.6 MB, and sizes are rounded to thousandths of that. */
export const LARGEST = 599_499;
export const MOST_PAPERS = 15;

export const KINDS = ['POA', 'LIVING_WILL', 'GUARDIANSHIP', 'HEALTH_PROXY', 'OTHER'] as const;
export type PaperKind = (typeof KINDS)[number];

/** Such as "pdf". Some documents have no type. */
const kindOf = ({ fileType, documentName }: LegalDocument) => extensionOf(documentName, fileType);

export const isPdf = (paper: LegalDocument) => kindOf(paper) === 'pdf';

/** The file to save, with its own type and name. */
export function fileOf(paper: LegalDocument, base64: string) {
  const title = paper.documentName?.replace(/\.[^.]*$/, '') || 'Document';
  return { base64, title, extension: kindOf(paper) };
}
