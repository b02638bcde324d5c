import type { PlanContentRequest } from '@/services/member/accumulators';
import { settings } from '@/session/settings';
import { isPellar } from '@/themes/brand';
import { getOrvStatus } from './plan/contracts';

/** The person whose figures the text accompanies. */
type Person = Pick<PlanContentRequest, 'viewType' | 'personNo' | 'networkType'>;

/**
 * Requests what the plan's editors say next to a member's figures. The end of the path names the place, such
 * as "plan-use/planactivity-footer"; the kind of plan comes before it.
 */
export function personalisedContent(root: object, place: string, person: Person = {}): PlanContentRequest {
  const kind = isPellar ? 'pellar' : getOrvStatus(root) ? 'medicare' : 'commercial';
  const locale = settings.read(root).languagePreference === 'en' ? 'en' : 'es';
  return { doctype: 'CarousalCard', locale, contentPath: `${kind}/${place}`, ...person };
}
