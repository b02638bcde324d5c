import { AppText } from '@/components/text/AppText';
import { capital } from '@/format/capital';
import { type Office, useOpenNow } from './useOpenNow';

/** Whether the place is open now, for places that need no appointment. */
export function OpenNow({ provider }: { provider: Office & { open24Hours?: boolean } }) {
  const openNow = useOpenNow(provider);
  // Places that never close are already marked as such.
  if (!openNow || provider.open24Hours) return null;
  return <AppText variant="smallBold">{capital(openNow)}</AppText>;
}
