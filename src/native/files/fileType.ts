const DOCUMENTS = {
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

const types = new Map(
  Object.entries({
    ...DOCUMENTS,
    html: 'text/html',
    ics: 'text/calendar',
    pkpass: 'application/vnd.apple.pkpass',
  }),
);

/** The types of documents that members have: letters, photos of them, lists. */
export const documentTypes = Object.keys(DOCUMENTS);

/** The MIME type, by which devices find the apps that open a file. */
export const typeOf = (extension: string) => types.get(extension.toLowerCase()) ?? 'application/octet-stream';

/** Such as "pdf". Back ends write a file's type in many ways, or omit it: then the name decides. */
export function extensionOf(fileName = '', fileType = ''): string {
  const [named = '', typed = ''] = [fileName, `.${fileType}`].map(text =>
    (/[./](\w+)$/.exec(text)?.[1] ?? '').toLowerCase(),
  );
  return types.has(typed) ? typed : named;
}
