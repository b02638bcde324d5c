import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';
import { readCsv } from '@/format/readCsv';
import type { Creator } from '@/slices/actions';
import { useOutcome } from '@/slices/useOutcome';
import { useDownload } from './useDownload';
import { useDownloadFailure } from './useDownloadFailure';

interface CsvExport {
  /** The name of the file. */
  title: string;
  /** Clears the answer from the slice, where the table would otherwise outlive its file. */
  forget: () => UnknownAction;
  /** What the member reads if there is no table to save. */
  failure?: { title: string; message: string };
}

/**
 * `const exportCsv = useExportCsv(actions.actionClaimDownloadRequest, { title: 'Claims', forget: … })`, then
 * `<AppButton onPress={() => exportCsv(query)} />`: requests the table and saves it, once per answer.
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
