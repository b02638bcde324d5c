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

/** The only topic without a plan or claim. */
export const GENERAL = 'General Question';

/** What the message is about if the member comes from another page. They can change it. */
export interface KnownMatter {
  topicKey?: string;
  claimNumber?: string | null;
  /** The first and last name. */
  person?: string;
}

/**
 * What a new message is about. If the member comes from a claim, the claim, its patient and the open plan are
 * preselected.
 */
export function useSubjectMatter({ topicKey, claimNumber = null, person }: KnownMatter) {
  const dispatch = useDispatch();
  const { kept } = useModule();
  const report = useReport();
  const written = useWritten();
  const topics = useSelector(getTopics);
  const running = useSelector(getPlanInfor);
  const ended = useSelector(getInactivePlanInfor);
  // Members of ended plans still get bills and letters, so they may have questions too.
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
  // People differ between plans, and a draft may have lost the end of a long name.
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
    /** Stores the choices for the page where the text is written, because a draft saved there must include them. */
    keepChoices() {
      dispatch(actions.actionSelectedTopic(topic));
      if (!written.topic) dispatch(actions.actionDefaultTopic(topic));
      dispatch(actions.actionSelectedPlan(plan));
      dispatch(actions.actionDefaultPlan(plan));
      dispatch(actions.actionSelectedMember(member));
      // A default isn't the member's own choice, so it doesn't count as unsaved.
      if (member !== written.member) dispatch(actions.actionDefaultMember(member));
    },
    chooseTopic(name: string) {
      dispatch(actions.actionSelectedTopic(topicNamed(name)));
      // If the member comes from a claim, it stays selected when they change the topic.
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
