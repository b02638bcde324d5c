import { useState } from 'react';
import { useStore } from 'react-redux';
import { providerCalls } from '@/care/calls/providerCalls';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useForm } from '@/components/form/useForm';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import type { NewReview, ReviewedProvider } from '@/services/member/reviews';
import { ask } from '@/slices/flowMiddleware';
import { type Answers, NO_ANSWERS, requiredAnswers, reviewOf, sectionsOf } from './answers';
import { showNewScore } from './showNewScore';

const { actions } = myCareTeam;

/** Guides the member through a review and sends it once. The answers are kept until then. */
export function useRating(keys: ReviewedProvider, providerInfo: NewReview['providerInfo']) {
  const store = useStore<object>();
  const texts = useTexts('providerRatingAndReviews');
  const language = useLanguage() === 'es' ? 'spanish' : 'english';
  const { answer, state: asking } = useAnswer(myCareTeam, providerCalls.getRatingAndReviewQuestions, {
    language,
  });
  const sections = sectionsOf(answer);
  // Only uses the provider's id, because the other data on the page depends on how the member got here.
  const about = keys.ostrelaProviderMasterIdentifier ?? keys.providerNumber ?? undefined;
  const form = useForm<Answers>(NO_ANSWERS, [], { about });
  const [page, setPage] = useState(0);
  const [isConfirming, setConfirming] = useState(false);
  const [takenName, setTakenName] = useState<string>();
  const lastPage = Math.max(sections.length, 1);

  const words = { sent: texts.sent, refused: texts.refused, unknown: texts.unknown };
  const noteEnd = (end: keyof typeof words) => form.change({ mayHaveArrived: end === 'unknown' });
  const sending = useSending(actions.actionSubmitStarRatingRequest, {
    isWritten: form.values !== NO_ANSWERS,
    words,
    succeeded: () => showNewScore(store),
    failed: noteEnd,
    left: end => {
      if (end === 'refused') noteEnd(end);
      showAlert({ message: words[end] });
    },
  });

  /**
   * Checks that nobody else uses this screen name. If the check fails, the back end reports a duplicate when the review
   * is sent.
   */
  const isNameFree = async () => {
    const memberScreenName = form.values.memberScreenName.trim();
    const outcome = await ask(store, actions.starRatingScreenNameRequest({ memberScreenName }));
    const isTaken = outcome.ended === 'succeeded' && outcome.answer?.isAvailable === false;
    setTakenName(isTaken ? form.values.memberScreenName : undefined);
    return !isTaken;
  };
  const next = async () => {
    sendEvent('provider detail scenario', 'submit', 'star ratings');
    if (!form.check(requiredAnswers(texts), { every: true })) return setPage(0);
    if (page === 0 && !(await isNameFree())) return;
    if (page < lastPage) setPage(page + 1);
    else setConfirming(true);
  };
  return {
    form,
    sections,
    asking,
    sending,
    /** Also applies after a reload, and to members who return to a review that they have sent. */
    state: sending.state === 'writing' && form.values.mayHaveArrived ? ('unknown' as const) : sending.state,
    page,
    setPage,
    /** The text is on the last page, after the questions. */
    isWriting: page === lastPage,
    nameError: takenName === form.values.memberScreenName ? texts.screenNameTaken : undefined,
    next,
    isConfirming,
    edit() {
      setConfirming(false);
      setPage(0);
    },
    submit() {
      setConfirming(false);
      noteEnd('unknown');
      return sending.send(reviewOf(form.values, keys, providerInfo));
    },
  };
}

export type RatingForm = ReturnType<typeof useRating>;
