import { PDFArray, PDFDict, PDFDocument, PDFName, type PDFObject, PDFStream } from 'pdf-lib';

/** What a click into a PDF, or opening it, can do outside the document. */
const OUTWARDS = ['URI', 'Launch', 'JavaScript', 'SubmitForm', 'GoToR', 'GoToE', 'ImportData'].map(name =>
  PDFName.of(name),
);

const isPdf = (content: Buffer) => content.subarray(0, 1024).includes('%PDF-');

/**
 * Removes links and scripts from a PDF that somebody has uploaded: in browsers, a click on a link replaces the app, perhaps
 * by a page that looks like it and asks for the password. Fails if the PDF is encrypted. Other files stay as they are.
 */
export async function withoutLinks(content: Buffer): Promise<Buffer> {
  if (!isPdf(content)) return content;
  const pdf = await PDFDocument.load(content);
  const isOutwards = (object?: PDFObject) => {
    const action = pdf.context.lookup(object);
    return action instanceof PDFDict && OUTWARDS.some(name => action.lookup(PDFName.of('S')) === name);
  };
  const clean = (object: PDFObject) => {
    if (object instanceof PDFArray) object.asArray().forEach(clean);
    else if (object instanceof PDFStream) clean(object.dict);
    else if (object instanceof PDFDict)
      for (const [key, value] of object.entries())
        if (isOutwards(value)) object.delete(key);
        else clean(value);
  };
  for (const [, object] of pdf.context.enumerateIndirectObjects()) clean(object);
  return Buffer.from(await pdf.save({ updateFieldAppearances: false }));
}
