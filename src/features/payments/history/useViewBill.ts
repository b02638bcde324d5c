/*
 * Opens a bill from either the payment center or the payment history. The platform type decides
 * the route: the billing statements among the documents, or a PDF page that gets the ids of the
 * invoice and contract.
 */
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useReport } from '../useReport';

interface Bill {
  invoiceId?: string;
  contractId?: string;
  platformType?: string;
}

const PRESSES = { PAYMENT_CENTER: 'VIEW_BILL', PAYMENT_HISTORY: 'VIEW_INVOICE' } as const;

/** Opens a bill as a document. On one of the platforms, bills are among the member's documents. */
export function useViewBill(page: keyof typeof PRESSES) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport(page);
  return ({ invoiceId, contractId, platformType }: Bill) => {
    // Case is ignored, and a bill without a platform type goes on to the PDF page. This branch
    // returns before the report, so only PDF views are reported.
    if (platformType?.toLowerCase() === 'dalvora')
      return NavigationService.navigate('documentsAndForms', { tab: 'billingStatements' });
    report(PRESSES[page], texts.viewBill);
    navigate('pdfViewPage', { pdfInvoiceData: { invoiceId, contractId } });
  };
}
