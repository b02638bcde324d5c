import { useTexts } from '@/member/texts';
import { type FileToSave, saveFile } from '@/native/files/files';
import { showAlert } from '../feedback/showAlert';
import { useDownloadFailure } from './useDownloadFailure';

/**
 * `await download({ base64, title: 'Claims', extension: 'csv' })` saves a document on the device and opens
 * it. If that fails, it tells the member and resolves to false.
 */
export function useDownload() {
  const texts = useTexts('pages');
  const tellFailure = useDownloadFailure();
  const { ok, cancel } = useTexts('general');
  const notice = {
    title: texts.downloadPermission,
    message: texts.downloadPermissionMsg,
    buttonNeutral: texts.askMeLater,
    buttonNegative: cancel,
    buttonPositive: ok,
  };
  return async function download(file: FileToSave): Promise<boolean> {
    try {
      const end = await saveFile(file, notice);
      if (end === 'kept') showAlert({ title: texts.savedTitle, message: texts.savedMessage });
      return true;
    } catch {
      tellFailure();
      return false;
    }
  };
}
