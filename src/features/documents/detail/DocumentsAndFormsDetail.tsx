import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { bytesOf } from '@/native/storage/bytesOf';
import { useModule } from '@/navigation/useModule';
import type { DocumentEntry } from '@/services/member/documents';
import { documentCalls, documents } from '../state';

/** Decodes a page from Base64 and UTF-8. */
const pageIn = (base64: string) => new TextDecoder().decode(bytesOf(base64));

interface DocumentsAndFormsDetailProps {
  data: Pick<DocumentEntry, 'docId' | 'title' | 'service'>;
}

/** One document, which can be read and saved. Estimates may be web pages instead of PDFs. */
export default function DocumentsAndFormsDetail({ data }: DocumentsAndFormsDetailProps) {
  const { healthDocuments } = useTexts('documentAndForms');
  const { layout, screen } = useModule();
  const { docId, title, service = '' } = data;
  const { state, answer, retry } = useAnswer(
    documents,
    screen === 'EstimatesDetail' ? documentCalls.getEstimatesDetail : documentCalls.getDocumentFormsDetail,
    docId ? { docId } : undefined,
  );
  const { pdfData, docType } = answer?.data ?? {};
  const isMissing = !docId || (state === 'shown' && !pdfData);
  return (
    <>
      <AppHeader title="documentDetails" hideMenu={layout === 'digital'} />
      <PdfViewPage
        state={isMissing ? 'failed' : state}
        document={
          pdfData ? (docType === 'html' ? { html: pageIn(pdfData) } : { base64: pdfData }) : undefined
        }
        title={title || healthDocuments}
        file={`HealthDocument ${service}`}
        onRetry={docId ? retry : undefined}
      />
    </>
  );
}
