import type { ChosenFile, FileSource } from '@/native/pickFile';

export interface FileRules {
  /** In bytes. */
  largest?: number;
  /** Words that the end of a document's name may hold. */
  documentTypes?: readonly string[];
  /** Words that the MIME type of a photo may hold. */
  photoTypes?: readonly string[];
  /** How many files the screen takes, and how many it has. */
  most?: number;
  held?: number;
}

export type Refusal = 'type' | 'size' | 'number' | 'unreadable';

/** A size of 7.00 megabytes, in millions of bytes and rounded, still passes. */
export const SEVEN_MEGABYTES = 7_005_000;
const DOCUMENTS = 'pdf doc docx rtf xls xlsx csv txt bmp jpg jpeg png heic'.split(' ');
const PHOTOS = 'jpg jpeg png tif tiff bmp heic'.split(' ');

/** What speaks against a file. Of a photo the size is looked at first, of a document the type. */
export function refusalOf(
  { name, type, size }: Pick<ChosenFile, 'name' | 'type' | 'size'>,
  source: FileSource,
  { largest = SEVEN_MEGABYTES, documentTypes = DOCUMENTS, photoTypes = PHOTOS }: FileRules,
): Refusal | undefined {
  const isPhoto = source !== 'files';
  const kind = (isPhoto ? type : name.slice(name.lastIndexOf('.') + 1)).toLowerCase();
  const words = isPhoto ? photoTypes : documentTypes;
  const isRefused = { size: size > largest, type: !words.some(word => kind.includes(word)) };
  const order = isPhoto ? (['size', 'type'] as const) : (['type', 'size'] as const);
  return order.find(reason => isRefused[reason]);
}
