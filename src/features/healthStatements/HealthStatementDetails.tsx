import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { healthStatements, statementCalls } from './state';

interface HealthStatementDetailsProps {
  data: { guid: string };
  type?: 'monthly' | 'annual';
}

export default function HealthStatementDetails({ data, type }: HealthStatementDetailsProps) {
  const { healthStatement } = useTexts('healthStatements');
  const { state, answer, retry } = useAnswer(healthStatements, statementCalls.getHealthStatementsPdf, {
    guiId: data.guid,
    statementType: type ?? null,
  });
  const base64 = answer?.data?.byteStream;
  return (
    <>
      <AppHeader text={healthStatement} />
      <PdfViewPage
        state={state === 'shown' && !base64 ? 'failed' : state}
        document={base64 ? { base64 } : undefined}
        title={healthStatement}
        file="HealthStatement"
        onRetry={retry}
      />
    </>
  );
}
