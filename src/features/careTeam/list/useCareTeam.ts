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

/** An entry with nothing of a person in it says nothing to anybody. */
const isKnown = ({ age, gender, displayName }: CareTeamProvider) => Boolean(age || gender || displayName);

const byName = (
  { displayName: one = '' }: CareTeamProvider,
  { displayName: other = '' }: CareTeamProvider,
) => (one < other ? -1 : Number(one > other));

/** Who looks after the member, or after somebody else on the plan. */
export function useCareTeam() {
  const plan = useSelector(getHmoOrPpo);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const { showsNameless } = useGeneration();
  // Whether the plan prefers some doctors.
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
  // Changes ask for the member's own team anew, in these very words.
  const { state, answer, retry } = useAnswer(myCareTeam, getMyCareTeam, {
    partyId,
    plan,
    ...(personNo ? { personNo } : undefined),
  });
  // The choice of a person comes with the first team, not over it.
  const hasBegun = init.state !== 'loading' && (state !== 'loading' || position > 0);
  const { primaryCarePhysician, providers, friendsAndFamily } = answer?.data ?? {};
  return {
    state: hasBegun ? state : 'loading',
    retry,
    people: hasBegun ? people : [],
    position,
    setPosition,
    /** Changes reach the member's own team only. */
    isOwn: !personNo,
    personNumber: people[position]?.personNumber,
    /** A new one each time that the team has come. */
    answer,
    physicians: primaryCarePhysician ?? [],
    doctors: (providers ?? []).filter(
      provider => !isFacility(provider) && (showsNameless || isKnown(provider)),
    ),
    places: (providers ?? []).filter(isFacility).sort(byName),
    friends: friendsAndFamily ?? [],
    /** Nobody may be overlooked who sees the plan. */
    friendsState: partState(state, friendsAndFamily),
  };
}
