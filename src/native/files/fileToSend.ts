import { extensionOf, typeOf } from './fileType';

interface ChosenFile {
  filePath: string;
  fileName: string;
  type: string;
}

type Sent = { uri: string; name: string; type: string } | Blob;

/** A chosen file as a request carries it: phones read it while they send it. An Android sends none without a type. */
export const fileToSend = async ({ filePath, fileName, type }: ChosenFile): Promise<Sent> => ({
  uri: filePath,
  name: fileName,
  type: type || typeOf(extensionOf(fileName)),
});
