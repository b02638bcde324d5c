import { useSelector } from 'react-redux';
import { getHelpedName, getPlanPhase } from '@/member/plan/contracts';
import { settings } from '@/session/settings';
import { later } from '../text/later';

// The sign-in doesn't need it, and would have to load everything for formatting dates.
const PlanWords = later(() => import('./PlanWords'));

/**
 * At the top of every page, if the member helps somebody or the plan isn't running today: says whose plan it
 * is, and whether it is valid. Other members don't see it.
 */
export function PlanStrip() {
  const isOpen = useSelector((root: object) => settings.read(root).initialized);
  const name = useSelector(getHelpedName);
  const phase = useSelector(getPlanPhase);
  return isOpen && (name || phase !== 'running') ? <PlanWords /> : null;
}
