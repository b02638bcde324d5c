import { useLanguage } from '@/member/useLanguage';
import { urlConfig } from '@/services/urlConfig';
import { WebView } from './WebView';

/** Where the plan's website takes the wish for bills without paper. */
export default function GoPaperlessPage() {
  return <WebView responseURL={urlConfig.goPaperlessURL[useLanguage()]} />;
}
