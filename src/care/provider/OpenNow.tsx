import { AppText } from '@/components/text/AppText';
import { capital } from '@/format/capital';
import { type Office, useOpenNow } from './useOpenNow';

/** Whether somebody is there now, where members come without an appointment. */
export function OpenNow({ provider }: { provider: Office & { open24Hours?: boolean } }) {
  const openNow = useOpenNow(provider);
  // That it never closes stands among what sets it apart.
  if (!openNow || provider.open24Hours) return null;
  return <AppText variant="smallBold">{capital(openNow)}</AppText>;
}
