import { extensionOf, typeOf } from './fileType';

interface ChosenFile {
  filePath: string;
  fileName: string;
  type: string;
}

type Sent = { uri: string; name: string; type: string } | Blob;

/** A chosen file in the form that a request needs. Phones read it while sending. Android requires a type. */
export const fileToSend = async ({ filePath, fileName, type }: ChosenFile): Promise<Sent> => ({
  uri: filePath,
  name: fileName,
  type: type || typeOf(extensionOf(fileName)),
});
