import { useLanguage } from '@/member/useLanguage';
import { urlConfig } from '@/services/urlConfig';
import { WebView } from './WebView';

/** The plan's web page for switching to paperless bills. */
export default function GoPaperlessPage() {
  return <WebView responseURL={urlConfig.goPaperlessURL[useLanguage()]} />;
}
