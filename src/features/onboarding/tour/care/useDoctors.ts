import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getCareTeam } from '@/care/careTeam';
import { getPlanKind } from '@/care/selectors';
import { useAnswer } from '@/module/useAnswer';
import { consentToRecording } from '@/services/analytics';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { unboxYourPlan } from '../../state';

const { getProviderInit, getUbypProviderDetail } = unboxYourPlan.calls;

/** The doctors of one person on the plan. The next page goes on with whom the member has picked. */
export function useDoctors(isShown: (provider: CareTeamProvider) => boolean) {
  const { dispatch, getState } = useStore<object>();
  useEffect(consentToRecording, []);
  const plan = useSelector(getPlanKind);
  const family = useAnswer(unboxYourPlan, getProviderInit, {}, { takesHeld: true });
  const people = family.answer?.data?.relationships ?? [];
  const [picked, pick] = useState(() => unboxYourPlan.read(getState()).providerDetailsRequest?.personNo);
  const person = people.find(({ personNo }) => personNo === picked) ?? people[0];
  const question = person && { personNo: person.personNo, plan };
  const details = useAnswer(unboxYourPlan, getUbypProviderDetail, question);
  const providers = details.answer?.data?.providers;
  const doctors = (providers ?? []).filter(isShown);

  // The care team may change on a page that covers this one.
  const team = useSelector(getCareTeam);
  const known = useRef(team);
  const askAnew = useEffectEvent(() => {
    if (question) dispatch(unboxYourPlan.actions.actionUbypProviderDetailsRequest(question));
  });
  useEffect(() => {
    if (known.current !== team) askAnew();
    known.current = team;
  }, [team]);

  const { state, retry } = person ? details : family;
  const isMissing = state === 'shown' && !providers;
  const isEmpty = state === 'shown' && !doctors.length;
  return {
    people,
    person,
    pick,
    doctors,
    state: isMissing ? ('failed' as const) : isEmpty ? ('empty' as const) : state,
    retry,
  };
}
