import Share2 from 'lucide-react-native/icons/share-2';
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { useDownload } from '@/components/files/useDownload';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { useDocument } from './useDocument';

/** Always the same name, so that saving again replaces the earlier file. */
const FILE = 'IdCard';

/** The cards of everybody on the plan as a document, which can be saved, shared and printed. */
export default function CardDocument() {
  const { documentTitle: title, share } = useTexts('idCard');
  const download = useDownload();
  const { pdf, state, load } = useDocument({ isWanted: true });
  const hand = (base64: string) => download({ base64, title: FILE, extension: 'pdf', share: true });
  return (
    <>
      <AppHeader text={title} hideMenu />
      <PdfViewPage
        state={state}
        document={pdf ? { base64: pdf } : undefined}
        title={title}
        file={FILE}
        onRetry={load}
        action={{ title: share, icon: Share2, onPress: () => pdf && hand(pdf) }}
      />
    </>
  );
}
