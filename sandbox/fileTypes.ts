const KNOWN = 'pdf doc docx rtf xls xlsx csv txt bmp jpg jpeg png heic tif tiff'.split(' ');

/** Whether the file name's extension is that of a document or a photo. Programs are refused. */
export const isDocument = (fileName: string) =>
  KNOWN.includes(fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase());
