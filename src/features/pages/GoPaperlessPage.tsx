import { urlConfig } from '@/services/urlConfig';
import WebViewPage from './WebViewPage';

/** Where the plan's website takes the wish for bills without paper. */
export default function GoPaperlessPage() {
  return <WebViewPage responseURL={urlConfig.goPaperlessURL} />;
}
