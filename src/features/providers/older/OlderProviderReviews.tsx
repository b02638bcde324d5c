import type { ComponentProps } from 'react';
import ProviderReviews from '../reviews/ProviderReviews';
import { withoutDirectory } from './withoutDirectory';

/** Reviews as the older generations know them: by the plan's own keys. */
export default function OlderProviderReviews(props: ComponentProps<typeof ProviderReviews>) {
  return <ProviderReviews {...props} {...withoutDirectory} />;
}
