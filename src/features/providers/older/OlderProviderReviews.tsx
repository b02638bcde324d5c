import type { ComponentProps } from 'react';
import ProviderReviews from '../reviews/ProviderReviews';
import { withoutDirectory } from './withoutDirectory';

/** The reviews in the older generations, which only use the plan's own keys. */
export default function OlderProviderReviews(props: ComponentProps<typeof ProviderReviews>) {
  return <ProviderReviews {...props} {...withoutDirectory} />;
}
