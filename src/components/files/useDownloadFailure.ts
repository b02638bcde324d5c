import { useTexts } from '@/member/texts';
import { showAlert } from '../feedback/showAlert';

/** Tells the member that there is no file, in the given words or in its own. */
export function useDownloadFailure() {
  const { downloadError, downloadErrorMsg } = useTexts('pages');
  return (words?: { title: string; message: string }) =>
    showAlert({ title: downloadError, message: downloadErrorMsg, ...words, dismissable: false });
}
