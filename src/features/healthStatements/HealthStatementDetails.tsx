/*
 * Loads one statement as a PDF and hands it to the viewer. The request takes its shape from the
 * layout in use, and the viewer's state is worked out from the request and from whether the answer
 * holds a document.
 */
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { HealthStatementPdfRequest } from '@/services/member/statements';
import { healthStatements, statementCalls } from './state';

interface HealthStatementDetailsProps {
  data: { guid: string };
  type?: 'monthly' | 'annual';
}

/** Each generation of pages has another name for the statement's id. */
const questionIn = (layout: string, guid: string, statementType: string | null): HealthStatementPdfRequest =>
  layout === 'frog' ? { guid } : layout === 'legacy' ? { guiId: guid } : { guiId: guid, statementType };

export default function HealthStatementDetails({ data, type }: HealthStatementDetailsProps) {
  const { healthStatement } = useTexts('healthStatements');
  const { layout } = useModule();
  // Without an id there is no question to ask. The page then shows a failure and offers no retry,
  // which couldn't help.
  const { state, answer, retry } = useAnswer(
    healthStatements,
    statementCalls.getHealthStatementsPdf,
    data.guid ? questionIn(layout, data.guid, type ?? null) : undefined,
  );
  // An answer can arrive without a document. It counts as failed below, so the member gets an
  // error with a retry and not an empty viewer.
  const base64 = answer?.data?.byteStream;
  return (
    <>
      <AppHeader text={healthStatement} />
      <PdfViewPage
        state={!data.guid || (state === 'shown' && !base64) ? 'failed' : state}
        document={base64 ? { base64 } : undefined}
        title={healthStatement}
        file="HealthStatement"
        onRetry={data.guid ? retry : undefined}
      />
    </>
  );
}
