import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { useDocument } from './useDocument';

/** Always the same name, so that saving again replaces the earlier file. */
const FILE = 'IdCard';

/** The cards of everybody on the plan as a document, which can be saved, shared and printed. */
export default function CardDocument() {
  const { documentTitle: title } = useTexts('idCard');
  const { pdf, state, load } = useDocument({ isWanted: true });
  return (
    <>
      <AppHeader text={title} hideMenu />
      <PdfViewPage
        state={state}
        document={pdf ? { base64: pdf } : undefined}
        title={title}
        file={FILE}
        onRetry={load}
      />
    </>
  );
}
