import { AppButton } from '@/components/AppButton';
import { useExportCsv } from '@/components/useExportCsv';
import { useTexts } from '@/session/texts';
import type { RecordVariant } from './RecordVariant';

interface ExportLinkProps {
  file: RecordVariant<never>['file'];
  question: object;
  /** The file will not hold all that was found. */
  isPart: boolean;
}

/** Saves what the question is about as a spreadsheet. */
export function ExportLink({ file: { request, ...file }, question, isPart }: ExportLinkProps) {
  const texts = useTexts('claims');
  const exportCsv = useExportCsv(request, file);
  return (
    <AppButton
      kind="smallLink"
      title={isPart ? texts.exportPage : texts.export}
      onPress={() => exportCsv({ ...question, format: 'csv' })}
    />
  );
}
