import type { Store } from 'redux';
import { dashboard } from '@/member/dashboard';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { getCareTeam } from './careTeam';
import { getHmoOrPpo } from './selectors';
import { myCareTeam } from './state';

export type CareTeam = NonNullable<ReturnType<typeof getCareTeam>>;

/** `unknown`: the change wasn't answered, and the care team doesn't show it, though it may only be late. */
type TeamChange = 'done' | 'failed' | 'refused' | 'unknown' | 'void';

/** How a change to the member's own care team ended. If the answer doesn't say so, the team is loaded to check. */
export async function endOfChange(
  store: Store<object>,
  outcome: Outcome,
  isDone: (team: CareTeam) => boolean | undefined,
): Promise<TeamChange> {
  if (outcome.ended !== 'failed') return outcome.ended === 'succeeded' ? 'done' : outcome.ended;
  const { partyId } = dashboard.read(store.getState());
  const whose = { partyId, plan: getHmoOrPpo(store.getState()) };
  const look = await ask(store, myCareTeam.actions.actionCareTeamRequest(whose));
  if (look.ended === 'void') return 'void';
  // Uses the answer itself, because the store may hold another team by now, such as a child's.
  const team = look.ended === 'succeeded' ? look.answer?.data : undefined;
  if (team && isDone(team)) return 'done';
  return outcome.isUnanswered ? 'unknown' : 'failed';
}
