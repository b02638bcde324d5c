import { type FileToSave, saveFile } from '@/native/files';
import { useTexts } from '@/session/texts';
import { showAlert } from './showAlert';

/**
 * `await download({ base64, title: 'Claims', extension: 'csv', type: 'text/csv' })` saves a document on the device and
 * opens it. A failure is told here; the promise never rejects.
 */
export function useDownload() {
  const texts = useTexts('pages');
  const { ok, cancel } = useTexts('general');
  const notice = {
    title: texts.downloadPermission,
    message: texts.downloadPermissionMsg,
    buttonNeutral: texts.askMeLater,
    buttonNegative: cancel,
    buttonPositive: ok,
  };
  return async function download(file: FileToSave) {
    try {
      await saveFile(file, notice);
    } catch {
      showAlert({ title: texts.downloadError, message: texts.downloadErrorMsg, dismissable: false });
    }
  };
}
