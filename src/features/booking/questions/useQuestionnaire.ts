import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsHere } from '@/components/form/useIsHere';
import type { QuestionAnswer } from '@/services/member/appointments';
import { saysSomething } from '@/services/response';
import { ask } from '@/slices/flowMiddleware';
import { booking } from '../state';
import type { OpenVisit } from '../visit/useVisit';
import type { Wish } from '../visit/Wish';
import { givenAnswer, withAnswer } from './answers';
import { firstQuestions } from './joinPage';

const { actions } = booking;

/**
 * The office's questions, which come before its free times. They are loaded in pages that depend on earlier answers.
 */
export function useQuestionnaire(visit: OpenVisit) {
  const store = useStore<object>();
  const [state, setState] = useState<'still' | 'asking' | 'failed'>('still');
  const [refusal, setRefusal] = useState<string>();
  const isHere = useIsHere();
  const running = useRef<AbortController>(null);
  const { isQuestionnaire = false, locationId = null } = visit.vendor.vendorContext ?? {};
  const held = () => booking.read(store.getState());

  /** The answers on the page that the member has just finished. */
  const answersFrom = (position: number) => {
    const { actualQuestionsArr: questions, selectedQuestions: answered } = held();
    const start = answered.slice(0, position).findLastIndex(entry => entry?.endsPage) + 1;
    return questions.slice(start, position + 1).map(givenAnswer);
  };

  /** Records that the questions after this one have been requested. */
  const endPage = (position: number) => {
    const { actualQuestionsArr: questions, selectedQuestions: answered } = held();
    const passedBy = {
      visitedPage: true,
      questionId: questions[position]?.questionId ?? '',
      answer: '',
      isOperationalQuestion: false,
    };
    const last = { ...(answered[position] ?? passedBy), endsPage: true };
    const before = Array.from({ length: position }, (_, place) => answered[place]);
    store.dispatch(actions.changeSelectedQuestions([...before, last, ...answered.slice(position + 1)]));
  };

  const load = async (position: number, more: Wish['more']) => {
    const storedDocQuestions = held().actualQuestionsArr;
    const request = actions.actionDocAsapQuestionRequest({
      ...visit.calendar,
      storedDocQuestions,
      locationId,
      schedulingVendor: visit.vendorCode,
      secondAppointmentType: more,
      reasonId: held().appointmentSchedulingType?.data.id,
      answers: answersFrom(position),
      workflowNodeId: storedDocQuestions[position]?.nodeId,
    });
    setState('asking');
    running.current = new AbortController();
    const outcome = await ask(store, request, { signal: running.current.signal });
    if (outcome.ended === 'void' || !isHere.current) return false;
    const successData = (outcome.ended === 'succeeded' && outcome.answer?.successData) || null;
    // An empty page means that the office has no more questions, whereas an empty answer is a failure.
    const hasCome = saysSomething(successData);
    setState(hasCome ? 'still' : 'failed');
    if (!hasCome) return false;
    if (successData?.message && successData.questions?.length === 0) {
      setRefusal(successData.message);
      // Even if it is the last page, the next try asks again instead of leading to the free times.
      store.dispatch(actions.actionDocAsapQuestionSuccess(null as never));
      return false;
    }
    if (!storedDocQuestions.length)
      store.dispatch(actions.changeActualQuestionsArr(firstQuestions(successData)));
    else endPage(position);
    return true;
  };

  return {
    state,
    /** The office's own words, if it takes no bookings online after all. */
    refusal,
    /** The position of the question after this one (-1 to get the first). Undefined if loading it failed. */
    async after(position: number, more: Wish['more']): Promise<number | 'end' | undefined> {
      const next = position + 1;
      const isThere = () => held().actualQuestionsArr.length > next;
      const isWhole = !isQuestionnaire || held().DocAsapQuestionSuccess?.finalQuestion;
      if (!isThere() && !isWhole && !(await load(position, more))) return undefined;
      return isThere() ? next : 'end';
    },
    /** Stops loading when the member goes back or changes an answer, because the next page depends on it. */
    giveUp() {
      running.current?.abort();
      setState('still');
      setRefusal(undefined);
    },
    answer(position: number, answers: readonly QuestionAnswer[]) {
      const { actualQuestionsArr: questions, selectedQuestions: answered } = held();
      const now = withAnswer({ questions, answered }, position, answers);
      store.dispatch(actions.changeActualQuestionsArr(now.questions));
      store.dispatch(actions.changeSelectedQuestions(now.answered));
      if (now.isCutShort) store.dispatch(actions.actionDocAsapQuestionSuccess(null as never));
    },
    /** Another kind of visit has other questions and times. */
    beginAnew() {
      store.dispatch(actions.clearData());
      store.dispatch(actions.clearCalendarTime());
    },
  };
}

export type Questionnaire = ReturnType<typeof useQuestionnaire>;
