import type { Store } from 'redux';
import { dashboard } from '@/member/dashboard';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { getCareTeam } from './careTeam';
import { getHmoOrPpo } from './selectors';
import { myCareTeam } from './state';

export type CareTeam = NonNullable<ReturnType<typeof getCareTeam>>;

/** `unknown`: the change wasn't answered, and the care team couldn't be checked either. */
type TeamChange = 'done' | 'failed' | 'refused' | 'unknown' | 'void';

/**
 * How a change to the member's own care team ended. If the answer doesn't say so, the team is loaded to check. `isDone`
 * returns undefined if the loaded team lacks the part that would tell.
 */
export async function endOfChange(
  store: Store<object>,
  { ended }: Outcome,
  isDone: (team: CareTeam) => boolean | undefined,
): Promise<TeamChange> {
  if (ended !== 'failed') return ended === 'succeeded' ? 'done' : ended;
  const { partyId } = dashboard.read(store.getState());
  const whose = { partyId, plan: getHmoOrPpo(store.getState()) };
  const look = await ask(store, myCareTeam.actions.actionCareTeamRequest(whose));
  if (look.ended === 'void') return 'void';
  // Uses the answer itself, because the store may hold another team by now, such as a child's.
  const team = look.ended === 'succeeded' ? look.answer?.data : undefined;
  const isKnownDone = team && isDone(team);
  if (isKnownDone === undefined) return 'unknown';
  return isKnownDone ? 'done' : 'failed';
}
