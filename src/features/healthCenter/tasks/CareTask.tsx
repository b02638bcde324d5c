/*
 * Turns a care task into the texts and actions of a TaskPanel. Whether the task is completed
 * decides most of it: a completed task shows what was earned and a mark, and has no main action or
 * dismissal. The parent holds the open state, and the actions come from useTaskActions.
 */
import { useSelector } from 'react-redux';
import { TaskPanel } from '@/components/cards/TaskPanel';
import { useTaskWords } from '@/components/cards/taskWords';
import { StateMark } from '@/components/text/StateMark';
import { pointsText } from '@/features/rewards/parts';
import { formatPrice } from '@/format/money';
import { eventWords } from '@/links/usageEvent';
import { isCompleted } from '@/member/careTasks';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTrackPress } from '@/member/useTrackPress';
import type { CarePlanTask } from '@/services/member/carePlan';
import { fill } from '@/texts/fill';
import { useCareTexts } from '../useCareTexts';
import type { TaskActions } from './useTaskActions';

interface CareTaskProps {
  task: CarePlanTask;
  actions: TaskActions;
  isOpen: boolean;
  onToggle: () => void;
  /** The task is part of a card with others. */
  isRow?: boolean;
}

/** A health task. When expanded, it also explains how to do it and where to start. */
export function CareTask({ task, actions, isOpen, onToggle, isRow }: CareTaskProps) {
  const texts = useCareTexts();
  const trackPress = useTrackPress();
  const isMedicare = useSelector(getOrvStatus);
  const { category, condition } = useTaskWords(task);
  const toggle = () => {
    // isOpen is still the state before the press, so expanding is logged and collapsing isn't.
    if (!isOpen)
      trackPress({
        capability: 'GET_CARE',
        subCapability: 'HEALTH_AND_WELLNESS',
        subSubCapability: eventWords(task.medcHeader ?? ''),
      });
    onToggle();
  };
  const isDone = isCompleted(task);
  // A completed task has its points in title1, an open one in rewards.
  const points = isDone ? task.title1 : task.rewards;
  // 'N/A' means no reward and is shown as $0 for all members, also instead of a text in points.
  const earnsNothing = points === 'N/A' && fill(texts.earnsDollars, { amount: '$0' });
  const inPoints =
    earnsNothing || (points && fill(isDone ? texts.earned : texts.earns, { points: pointsText(points) }));
  // For Medicare members, rewards are in dollars.
  const dollars = task.incentiveValue || formatPrice(task.rewards);
  // Used only for open tasks of Medicare members. Without an amount, the note falls back to the $0
  // text or is left out.
  const inDollars = dollars && fill(texts.earnsDollars, { amount: dollars });
  // Matches part of the category's name. Only these tasks can be dismissed, and only while they
  // are open.
  const isLesson = task.category?.includes('Education');
  return (
    <TaskPanel
      task={task}
      isRow={isRow}
      isOpen={isOpen}
      onToggle={toggle}
      onLink={actions.openLink}
      lead={[category, condition].filter(Boolean).join(' · ')}
      note={(isMedicare && !isDone ? inDollars || earnsNothing : inPoints) || undefined}
      aside={isDone ? <StateMark is="good">{texts.done}</StateMark> : null}
      onPress={isDone ? undefined : () => actions.press(task)}
      links={
        isLesson && !isDone ? [{ title: texts.dismiss, onPress: () => actions.dismiss(task) }] : undefined
      }
    />
  );
}
