import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';
import { readCsv } from '@/format/readCsv';
import type { Creator } from '@/slices/actions';
import { useOutcome } from '@/slices/useOutcome';
import { useDownload } from './useDownload';
import { useDownloadFailure } from './useDownloadFailure';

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
export function useExportCsv<Payload>(
  request: Creator<Payload, { data?: string } | null>,
  { title, forget, failure }: CsvExport,
) {
  const dispatch = useDispatch();
  const download = useDownload();
  const tellFailure = useDownloadFailure();
  const fail = () => tellFailure(failure);

  return useOutcome(request, {
    failed: fail,
    succeeded: answer => {
      dispatch(forget());
      const text = readCsv(answer?.data);
      if (text) void download({ text, title, extension: 'csv' });
      else fail();
    },
  });
}
