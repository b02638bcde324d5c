import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { placeAmong } from '@/format/people';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useModule } from '@/navigation/useModule';
import { nameOf, personIn } from '../drafts/outgoing';
import { useRoom } from '../drafts/useRoom';
import { useWritten } from '../drafts/useWritten';
import { getInactivePlanInfor, getPlanInfor, getTopics, peopleOn } from '../selectors';
import { messages } from '../state';
import { useReport } from '../useReport';

const { actions } = messages;
const BEGUN = 'begun';

/** The topic that is about no plan and no claim. */
export const GENERAL = 'General Question';

/** What whoever comes from another page asks about, until they say otherwise. */
export interface KnownMatter {
  topicKey?: string;
  claimNumber?: string | null;
  /** First and last name. */
  person?: string;
}

/** What a new message is about. Whoever comes from a claim finds that chosen, its patient and the open plan. */
export function useSubjectMatter({ topicKey, claimNumber = null, person }: KnownMatter) {
  const dispatch = useDispatch();
  const { kept } = useModule();
  const report = useReport();
  const written = useWritten();
  const topics = useSelector(getTopics);
  const running = useSelector(getPlanInfor);
  const ended = useSelector(getInactivePlanInfor);
  // Bills and letters go on after a plan's end, and so do questions.
  const plans = running.length ? running : ended;
  const own = useSelector(getMemberInfo);

  const begin = useRoom();
  const beginAbout = useEffectEvent(() => {
    if (!topicKey || kept.has(BEGUN)) return;
    kept.set(BEGUN, true);
    void begin(() => {
      dispatch(actions.actionSelectedClaimNumber(claimNumber));
      dispatch(actions.actionDefaultClaimNumber(claimNumber));
    });
  });
  useEffect(() => beginAbout(), []);

  const topicNamed = (name?: string) => {
    const found = topics.find(({ gnInkeTskTypeName }) => gnInkeTskTypeName === name);
    if (!found) return null;
    const { gnInkeBusinessId, gnInkeTskTypeName, reasonCd } = found;
    return { gnInkeBusinessId, gnInkeTskTypeName, reasonCd };
  };
  const topic = written.topic ?? topicNamed(topicKey);
  const plan = written.plan ?? plans[0]?.planName ?? null;
  const people = peopleOn(plans.find(({ planName }) => planName === plan) ?? plans[0]);
  const self = people[placeAmong(people, own)] ?? people[0];
  const subject = people.find(({ label }) => label === person) ?? self;
  // Each plan has people of its own, and a draft may have come back without the end of a long name.
  const chosen =
    people.find(({ label }) => label === written.member) ??
    people.find(({ label }) => personIn(nameOf(label)) === written.member);
  const member = (chosen ?? subject)?.label ?? written.member;
  const chooseClaim = (number: string) => dispatch(actions.actionSelectedClaimNumber(number));
  return {
    topics,
    plans,
    people,
    written: { ...written, topic, plan, member },
    /** For the page where the words are written: a draft saved there says what it is about, too. */
    keepChoices() {
      dispatch(actions.actionSelectedTopic(topic));
      dispatch(actions.actionSelectedPlan(plan));
      dispatch(actions.actionDefaultPlan(plan));
      dispatch(actions.actionSelectedMember(member));
      // What the member hasn't chosen isn't theirs to lose.
      if (member !== written.member) dispatch(actions.actionDefaultMember(member));
    },
    chooseTopic(name: string) {
      dispatch(actions.actionSelectedTopic(topicNamed(name)));
      // Whoever comes from a claim asks about that one, whatever they call their question.
      const isBrought = claimNumber && written.claimNumber === claimNumber;
      if (!isBrought || name === GENERAL) chooseClaim('');
    },
    choosePlan(name: string) {
      report('SELECT_PLAN', 'COMPOSE');
      dispatch(actions.actionSelectedPlan(name));
      dispatch(actions.actionDefaultPlan(name));
      if (name !== plan) chooseClaim('');
    },
    chooseMember(name: string) {
      dispatch(actions.actionDefaultMember(subject?.label ?? null));
      dispatch(actions.actionSelectedMember(name));
    },
  };
}
