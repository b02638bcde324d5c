import { useSelector } from 'react-redux';
import { isFacility } from '@/care/careTeam';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getHmoOrPpo } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { namesApart } from '@/format/namesApart';
import { dashboard } from '@/member/dashboard';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { useGeneration } from './generations';

const { getCareTeamInit, getMyCareTeam } = myCareTeam.calls;

/** Without any of these, an entry tells members nothing. */
const isKnown = ({ age, gender, displayName }: CareTeamProvider) => Boolean(age || gender || displayName);

const byName = (
  { displayName: one = '' }: CareTeamProvider,
  { displayName: other = '' }: CareTeamProvider,
) => (one < other ? -1 : Number(one > other));

/** The care team of the member, or of somebody else on the plan. */
export function useCareTeam() {
  const plan = useSelector(getHmoOrPpo);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const { showsNameless } = useGeneration();
  // Loads whether the plan has preferred doctors.
  useFindCareStart();
  const [position, setPosition] = useKeptState('person', 0);
  const init = useAnswer(myCareTeam, getCareTeamInit, {}, { takesHeld: true });
  const relationships = init.answer?.data?.relationships ?? [];
  const ownFirst = [...relationships].sort(
    (one, other) => Number(other.relationship === 'SELF') - Number(one.relationship === 'SELF'),
  );
  const people = namesApart(ownFirst).map((value, place) => ({
    value,
    personNumber: ownFirst[place]?.personNo,
  }));
  const personNo = position > 0 ? people[position]?.personNumber : undefined;
  // Must be the same request as the one that reloads the member's own team after changes.
  const { state, answer, retry } = useAnswer(myCareTeam, getMyCareTeam, {
    partyId,
    plan,
    ...(personNo ? { personNo } : undefined),
  });
  // The choice of a person appears together with the first team, so that nothing moves.
  const hasBegun = init.state !== 'loading' && (state !== 'loading' || position > 0);
  const { primaryCarePhysician, providers, friendsAndFamily } = answer?.data ?? {};
  return {
    state: hasBegun ? state : 'loading',
    retry,
    people: hasBegun ? people : [],
    position,
    setPosition,
    /** Only the member's own team can be changed. */
    isOwn: !personNo,
    personNumber: people[position]?.personNumber,
    physicians: primaryCarePhysician ?? [],
    doctors: (providers ?? []).filter(
      provider => !isFacility(provider) && (showsNameless || isKnown(provider)),
    ),
    places: (providers ?? []).filter(isFacility).sort(byName),
    friends: friendsAndFamily ?? [],
    /** If this part is missing, that is an error: members must know who can see their plan. */
    friendsState: partState(state, friendsAndFamily),
  };
}
