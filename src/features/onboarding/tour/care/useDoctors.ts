/*
 * Works out whose doctors to show and loads them in two steps: first the people on the plan, then
 * the providers of the chosen person. The choice is read back from the last request in the store,
 * which is how it carries over between pages. When the care team in the store changes, the current
 * question is sent again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getCareTeam } from '@/care/careTeam';
import { getHmoOrPpo, nameOf } from '@/care/selectors';
import { shortName } from '@/format/people';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { unboxYourPlan } from '../../state';

const { getProviderInit, getUbypProviderDetail } = unboxYourPlan.calls;

/** The doctors of one person on the plan. The chosen person stays selected on the next page. */
export function useDoctors(isShown: (provider: CareTeamProvider) => boolean) {
  const { dispatch, getState } = useStore<object>();
  const plan = useSelector(getHmoOrPpo);
  const family = useAnswer(unboxYourPlan, getProviderInit, {}, { takesHeld: true });
  const people = (family.answer?.data?.relationships ?? []).filter(
    person => shortName(person) && person.personNo,
  );
  const [picked, pick] = useState(() => unboxYourPlan.read(getState()).providerDetailsRequest?.personNo);
  // A picked number that isn't in the list falls back to the first person. Without people this is
  // undefined, and so is the question below.
  const person = people.find(({ personNo }) => personNo === picked) ?? people[0];
  const question = person && { personNo: person.personNo, plan };
  const details = useAnswer(unboxYourPlan, getUbypProviderDetail, question);
  const providers = details.answer?.data?.providers;
  const known = providers?.filter(nameOf);
  const doctors = (known ?? []).filter(isShown);

  // The member may have changed the care team on another page on top of this one.
  const team = useSelector(getCareTeam);
  const lastTeam = useRef(team);
  // An effect event sees the question of the latest render, so the effect can depend on the team
  // alone and picking another person doesn't run it.
  const askAnew = useEffectEvent(() => {
    if (question) dispatch(unboxYourPlan.actions.actionUbypProviderDetailsRequest(question));
  });
  useEffect(() => {
    if (lastTeam.current !== team) askAnew();
    lastTeam.current = team;
  }, [team]);

  // Without a person there are no details to report on, so the state and retry are those of the
  // request for the family.
  const { state, retry } = person ? details : family;
  // This is judged before isShown has its say. If two named doctors came and isShown rejects both,
  // 'shown' becomes 'empty' below.
  const told = listState(state, providers, known);
  return {
    people,
    person,
    pick,
    doctors,
    state: told === 'shown' && !doctors.length ? ('empty' as const) : told,
    retry,
  };
}
