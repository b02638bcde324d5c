/*
 * Offers a small link that sends the variant's event, if it has one, and then runs the export.
 * Request and event are taken out of file, so that useExportCsv gets just the rest as its second
 * argument.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { useExportCsv } from '@/components/files/useExportCsv';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { RecordVariant } from './RecordVariant';

interface ExportLinkProps {
  file: RecordVariant<never>['file'];
  question: object;
}

/** Exports the results of a request as a spreadsheet. */
export function ExportLink({ file: { request, event, ...file }, question }: ExportLinkProps) {
  const texts = useTexts('claims');
  const exportCsv = useExportCsv(request, file);
  const save = () => {
    if (event) sendEvent(...event);
    // The format comes last, so it wins over one in the question.
    return exportCsv({ ...question, format: 'csv' });
  };
  return (
    <AppButton kind="smallLink" title={texts.export} onPress={save} style={{ alignItems: 'flex-end' }} />
  );
}
