import type { ProviderFacts } from '@/care/selectors';
import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

interface FeedbackParams {
  /** "verifyScreenshot" reports a problem; without it, a provider's data are put right. */
  screen?: 'verifyScreenshot';
  /** The address of the picture, empty where there is none. */
  imageData?: string;
  providerDeatails?: ProviderFacts;
  /** The number that the provider's page shows, where their record has none. */
  telephoneNumber?: string;
}

export default function FeedbackToolContainer({ screen, ...params }: FeedbackParams) {
  return (
    <FeatureHost
      name="FeedbackTool"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'digital'}
      screen={screen}
      params={params}
    />
  );
}
