import type { LegalDocument } from '@/services/member/aboutMember';

/** In bytes: sizes are rounded to thousandths of what the plan takes, 0.6 MB. */
export const LARGEST = 599_499;
export const MOST_PAPERS = 15;

export const KINDS = ['POA', 'LIVING_WILL', 'GUARDIANSHIP', 'HEALTH_PROXY', 'OTHER'] as const;
export type PaperKind = (typeof KINDS)[number];

const NO_TYPE = ['', 'undefined', 'null'];
const endingOf = (name: string) => name.slice(name.lastIndexOf('.') + 1);

/** Such as "pdf". Some papers were kept without one, or with the word for that. */
function typeOf({ fileType, documentName = '' }: LegalDocument): string {
  const type = fileType && !NO_TYPE.includes(fileType) ? fileType : endingOf(documentName);
  return type.toLowerCase();
}

export const isPdf = (paper: LegalDocument) => typeOf(paper).includes('pdf');

const TYPES: Readonly<Record<string, string>> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  tif: 'image/tiff',
  tiff: 'image/tiff',
  bmp: 'image/bmp',
  heic: 'image/heic',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  csv: 'text/csv',
  txt: 'text/plain',
  rtf: 'application/rtf',
};

/** A paper is saved as what it is, under its own name. */
export function fileOf(paper: LegalDocument, base64: string) {
  const { documentName = '' } = paper;
  const extension = typeOf(paper);
  const title = documentName.replace(/\.[^.]*$/, '') || 'Document';
  return { base64, title, extension, type: TYPES[extension] ?? 'application/octet-stream' };
}

export const LEGAL_TYPES = Object.keys(TYPES);
