import type { ProviderFacts } from '@/care/selectors';
import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

interface FeedbackParams {
  /** "verifyScreenshot" reports a problem with the app. By default, the form is about a provider's details. */
  screen?: 'verifyScreenshot';
  /** The address of the screenshot, or empty. */
  imageData?: string;
  providerDeatails?: ProviderFacts;
  /** The phone number on the provider's page, for records that have none. */
  telephoneNumber?: string;
}

export default function FeedbackToolContainer({ screen, ...params }: FeedbackParams) {
  return (
    <FeatureHost
      name="FeedbackTool"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'digital'}
      screen={screen && !params.imageData ? 'genericFeedback' : screen}
      params={params}
    />
  );
}
