/*
 * Fetches the document of one bill and shows it under a header, with a way to try again.
 */
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { InvoiceRequest } from '@/services/member/paymentHistory';
import { captureCalls } from '../calls/captureCalls';
import { payment } from '../state';

export default function BillPage({ pdfInvoiceData }: { pdfInvoiceData?: InvoiceRequest }) {
  const { bill } = useTexts('payments');
  const { state, answer, retry } = useAnswer(payment, captureCalls.invoicePdf, pdfInvoiceData);
  // Nothing to ask for counts as empty whatever the state, and so does an answer without bytes.
  // Otherwise the state passes unchanged, so a bill still on its way isn't called missing.
  const isMissing = !pdfInvoiceData || (state === 'shown' && !answer?.pdfBytes);
  const base64 = answer?.pdfBytes;
  return (
    <>
      <AppHeader text={bill} hideMenu />
      <PdfViewPage
        state={isMissing ? 'empty' : state}
        document={base64 ? { base64 } : undefined}
        title={bill}
        onRetry={retry}
      />
    </>
  );
}
