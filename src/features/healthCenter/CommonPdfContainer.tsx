import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useCareTexts } from './useCareTexts';

const START = 'data:application/pdf;base64,';

/** The member's care plan, which can be read and saved. `responseURL` is a "data:" address with the document. */
export default function CommonPdfContainer({ responseURL = '' }: { responseURL?: string }) {
  const { dsnpTitle } = useCareTexts();
  const base64 = responseURL?.startsWith(START) ? responseURL.slice(START.length) : '';
  return (
    <>
      <AppHeader text={dsnpTitle} />
      <PdfViewPage
        state={base64 ? 'shown' : 'failed'}
        document={base64 ? { base64 } : undefined}
        title={dsnpTitle}
        file="CarePlan"
      />
    </>
  );
}
