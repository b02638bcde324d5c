import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import type { AttachmentReference } from './compose';
import type { StoredFile } from './messages';

/** In a draft that was opened again, the id of a file has another name. */
export const idOf = (file: StoredFile): string => ('id' in file && file.id) || file.imageId || '';

const AMERICAN = 'M/d/yyyy h:mm:ss aa';

function readTime(text?: string): Date {
  const read = text ? [parseISO(text), parse(text, AMERICAN, new Date(0))].find(isValid) : undefined;
  return read ?? new Date();
}

/** How a stored file is sent with a message or a draft. */
export const referenceOf = (file: StoredFile): AttachmentReference => ({
  createdTs: lightFormat(
    readTime(('processedDTTM' in file && file.processedDTTM) || file.createdTs),
    'yyyy-MM-dd HH:mm:ss.SSS',
  ),
  fileName: file.fileName,
  imageId: idOf(file),
  sourceSystem: 'raze',
});
