import type { Language } from '../../../src/services/member/session';
import type { Payer } from '../costs/limits';
import type { CareProvider } from '../provider';
import type { CarePath, PathService } from './carePaths';
import type { Estimate } from './kept';
import { priceOf } from './price';

interface Part {
  payer: Payer;
  path: CarePath;
  estimate: Estimate;
  service: PathService;
  language: Language;
}

/** The price of one part of an estimate with this provider, if the member's other choices stay the same. */
export function partPrice({ service, estimate, ...others }: Part, { key, offices }: CareProvider) {
  const chosen = { ...estimate.chosen, [service.claimNumber]: { key, office: offices[0].key } };
  const { services } = priceOf({ ...others, estimate: { ...estimate, chosen } });
  return services.find(priced => priced.service === service)?.estimatedCost;
}
