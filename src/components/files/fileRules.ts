import type { ChosenFile, FileSource } from '@/native/files/pickFile';

export interface FileRules {
  /** In bytes. */
  largest?: number;
  /** If photos have a limit of their own. */
  largestPhoto?: number;
  /** What a document's file extension may contain. */
  documentTypes?: readonly string[];
  /** What a photo's MIME type may contain. */
  photoTypes?: readonly string[];
  /** How many files the screen accepts, and how many it already has. */
  most?: number;
  held?: number;
}

export type Refusal = 'type' | 'size' | 'number' | 'unreadable';

/** A file of 7.00 MB, counted in millions of bytes and rounded, is still accepted. */
export const SEVEN_MEGABYTES = 7_005_000;
const DOCUMENTS = 'pdf doc docx rtf xls xlsx csv txt bmp jpg jpeg png heic'.split(' ');
const PHOTOS = 'jpg jpeg png tif tiff bmp heic'.split(' ');

type Judged = Pick<ChosenFile, 'name' | 'type' | 'size' | 'isPhoto'>;

/** In bytes. */
export const limitFor = ({ isPhoto }: Pick<ChosenFile, 'isPhoto'>, rules: FileRules) =>
  (isPhoto && rules.largestPhoto) || rules.largest || SEVEN_MEGABYTES;

/**
 * Why a file is refused: first for what is wrong with the file itself, then for lack of room. For photos the
 * size is checked first, for documents the type.
 */
export function refusalOf(file: Judged, source: FileSource, rules: FileRules): Refusal | undefined {
  const { documentTypes = DOCUMENTS, photoTypes = PHOTOS, most = Number.POSITIVE_INFINITY, held = 0 } = rules;
  const { name, type, size } = file;
  const isDocument = source === 'files';
  const kind = (isDocument ? name.slice(name.lastIndexOf('.') + 1) : type).toLowerCase();
  const words = isDocument ? documentTypes : photoTypes;
  const isRefused = {
    size: size > limitFor(file, rules),
    type: !words.some(word => kind.includes(word)),
    number: held >= most,
  };
  const order = isDocument ? (['type', 'size', 'number'] as const) : (['size', 'type', 'number'] as const);
  return order.find(reason => isRefused[reason]);
}
