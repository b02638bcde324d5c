import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useModule } from '@/navigation/useModule';
import { useRoom } from '../drafts/useRoom';
import { useWritten } from '../drafts/useWritten';
import { getPlanInfor, getTopics } from '../selectors';
import { messages } from '../state';
import { useReport } from '../useReport';

const { actions } = messages;
const BEGUN = 'begun';

/** What a new message is about. Whoever comes from a claim finds that chosen; the plan that is open comes first. */
export function useSubjectMatter(topicKey?: string) {
  const { dispatch, getState } = useStore<object>();
  const { kept } = useModule();
  const report = useReport();
  const written = useWritten();
  const topics = useSelector(getTopics);
  const plans = useSelector(getPlanInfor);

  const begin = useRoom();
  const beginAbout = useEffectEvent(() => {
    if (!topicKey || kept.has(BEGUN)) return;
    kept.set(BEGUN, true);
    const { selectedClaimNumber } = messages.read(getState());
    void begin(() => {
      dispatch(actions.actionSelectedClaimNumber(selectedClaimNumber));
      dispatch(actions.actionDefaultClaimNumber(selectedClaimNumber));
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
  const chooseClaim = (number: string) => dispatch(actions.actionSelectedClaimNumber(number));
  return {
    topics,
    plans,
    written: { ...written, topic, plan },
    /** For the page where the words are written: a draft saved there says what it is about, too. */
    keepChoices() {
      dispatch(actions.actionSelectedTopic(topic));
      dispatch(actions.actionSelectedPlan(plan));
      dispatch(actions.actionDefaultPlan(plan));
    },
    chooseClaim,
    chooseTopic(name: string) {
      dispatch(actions.actionSelectedTopic(topicNamed(name)));
      chooseClaim('');
    },
    choosePlan(name: string) {
      report('SELECT_PLAN', 'COMPOSE');
      dispatch(actions.actionSelectedPlan(name));
      dispatch(actions.actionDefaultPlan(name));
      if (name.includes('Dental')) chooseClaim('');
    },
    chooseMember: (name: string) => dispatch(actions.actionSelectedMember(name)),
  };
}
