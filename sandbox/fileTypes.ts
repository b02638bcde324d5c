const KNOWN = 'pdf doc docx rtf xls xlsx csv txt bmp jpg jpeg png heic tif tiff'.split(' ');

/** Whether a file is a document or a photo, by the end of its name. Nobody sends a program. */
export const isDocument = (fileName: string) =>
  KNOWN.includes(fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase());
