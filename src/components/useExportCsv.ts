import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { readCsv } from '@/format/readCsv';
import type { Creator } from '@/framework/slices/actions';
import { useOutcome } from '@/framework/slices/useOutcome';
import { useTexts } from '@/session/texts';
import { showAlert } from './showAlert';
import { useDownload } from './useDownload';

interface CsvExport {
  /** Names the file. */
  title: string;
  /** Empties the slice of the answer: a table in it would outlive the file that it becomes. */
  forget: () => UnknownAction;
  /** What the member reads when there is no table to save. */
  failure?: { title: string; message: string };
}

/**
 * `const exportCsv = useExportCsv(actions.actionClaimDownloadRequest, { title: 'Claims', forget: … })`, then
 * `<AppButton onPress={() => exportCsv(query)} />`: asks for the table and saves it, once for each answer.
 */
export function useExportCsv<Payload>(request: Creator<Payload>, { title, forget, failure }: CsvExport) {
  const dispatch = useDispatch();
  const download = useDownload();
  const { downloadError, downloadErrorMsg } = useTexts('pages');
  const fail = () =>
    showAlert({ title: downloadError, message: downloadErrorMsg, ...failure, dismissable: false });

  return useOutcome<Payload, { data?: string }>(request, {
    failed: fail,
    succeeded: ({ data }) => {
      dispatch(forget());
      if (data) void download({ text: readCsv(data), title, extension: 'csv', type: 'text/csv' });
      else fail();
    },
  });
}
