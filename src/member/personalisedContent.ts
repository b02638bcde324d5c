import type { PlanContentRequest } from '@/services/member/accumulators';
import { settings } from '@/session/settings';
import { isPellar } from '@/themes/brand';
import { getOrvStatus } from './plan/contracts';

/** Whose figures the words go with. */
type Person = Pick<PlanContentRequest, 'viewType' | 'personNo' | 'networkType'>;

/**
 * Asks for what the plan's editors say beside a member's figures. The end of the path names the place, such as
 * "plan-use/planactivity-footer"; before it stands the kind of plan.
 */
export function personalisedContent(root: object, place: string, person: Person = {}): PlanContentRequest {
  const kind = isPellar ? 'pellar' : getOrvStatus(root) ? 'medicare' : 'commercial';
  const locale = settings.read(root).languagePreference === 'en' ? 'en' : 'es';
  return { doctype: 'CarousalCard', locale, contentPath: `${kind}/${place}`, ...person };
}
