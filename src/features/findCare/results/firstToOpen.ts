import { minutesToOpen } from '@/care/provider/openStatus';
import type { Office } from '@/care/provider/useOpenNow';
import { clockIn, zonesIn } from '@/format/zones';

type AnyOffice = Office & { open24Hours?: boolean };

/** The minutes until the provider's office opens, in its own time zone. Offices without known hours may be open. */
function waitFor(provider: AnyOffice) {
  if (provider.open24Hours) return 0;
  const zones = zonesIn(provider.address?.[0]?.state ?? provider.state);
  return Math.min(...zones.map(zone => minutesToOpen(provider, clockIn(zone)) ?? 0), Infinity);
}

/** The provider who opens first, if all of them are closed now. */
export function firstToOpen<One extends AnyOffice>(providers: readonly One[]): One | undefined {
  const waits = providers.map(waitFor);
  const least = Math.min(...waits);
  return least > 0 && Number.isFinite(least) ? providers[waits.indexOf(least)] : undefined;
}
