import { PDFArray, PDFDict, PDFDocument, PDFName, type PDFObject, PDFStream } from 'pdf-lib';

/** What a click into a PDF, or opening it, can do outside the document. */
const OUTWARDS = ['URI', 'Launch', 'JavaScript', 'SubmitForm', 'GoToR', 'GoToE', 'ImportData'].map(name =>
  PDFName.of(name),
);
const KIND = PDFName.of('S');

const isPdf = (content: Buffer) => content.subarray(0, 1024).includes('%PDF-');

function clean(object: PDFObject) {
  if (object instanceof PDFArray) object.asArray().forEach(clean);
  else if (object instanceof PDFStream) clean(object.dict);
  else if (object instanceof PDFDict) {
    const kind = object.lookup(KIND);
    if (OUTWARDS.some(name => name === kind)) for (const key of object.keys()) object.delete(key);
    else object.values().forEach(clean);
  }
}

/**
 * Removes links and scripts from a PDF that somebody has uploaded: in browsers, a click on a link replaces the app, perhaps
 * by a page that looks like it and asks for the password. Fails if the PDF is encrypted. Other files stay as they are.
 */
export async function withoutLinks(content: Buffer): Promise<Buffer> {
  if (!isPdf(content)) return content;
  const pdf = await PDFDocument.load(content);
  for (const [, object] of pdf.context.enumerateIndirectObjects()) clean(object);
  return Buffer.from(await pdf.save({ updateFieldAppearances: false }));
}
