import { useSelector } from 'react-redux';
import { getHelpedName, getPlanPhase } from '@/member/plan/contracts';
import { settings } from '@/session/settings';
import { later } from '../text/later';

// The sign-in has no use for it, and would wait for all that dates need.
const PlanWords = later(() => import('./PlanWords'));

/**
 * Stands at the top of every page, for whoever helps somebody with their plan, and for plans that don't pay today: whose
 * it is, and whether it holds. All others see nothing of it.
 */
export function PlanStrip() {
  const isOpen = useSelector((root: object) => settings.read(root).initialized);
  const name = useSelector(getHelpedName);
  const phase = useSelector(getPlanPhase);
  return isOpen && (name || phase !== 'running') ? <PlanWords /> : null;
}
