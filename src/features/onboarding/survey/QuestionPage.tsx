/*
 * Shows one health question, keeps the member's choice and sends it before moving on. The page's
 * name selects the question, Answers reports choices into kept state, and press decides between
 * moving on, asking for an answer and sending. After a successful send, the choice is remembered
 * as sent, the hub is told and the next step opens. Coming back with the same choice therefore
 * continues without sending it again.
 */
import { useContext, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { SendingBar } from '@/components/form/SendingBar';
import { StepPage } from '@/components/form/StepPage';
import { useSending } from '@/components/form/useSending';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { getHelpedName } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { partState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { onboardingOperations } from '@/services/member/onboarding';
import type { AnswerOf } from '@/services/operation';
import { fill } from '@/texts/fill';
import { countPress } from '../countPress';
import { HubContext } from '../hub';
import { unboxYourPlan } from '../state';
import { Answers } from './Answers';
import type { SurveyPage } from './pages';

/**
 * Positions in the list of questions from the back end. Pages that aren't listed use the first
 * question.
 */
const PLACES: Partial<Record<SurveyPage, number>> = { my_health_profile_1: 0, my_health_profile_2: 1 };

interface QuestionPageProps {
  page: SurveyPage;
  /** The question's number among those for this member. */
  step: number;
  count: number;
  questions: Answered<AnswerOf<typeof onboardingOperations.getHRAQuestionaryRequest>>;
  onContinue: () => void;
  onSkip: () => void;
  onBack?: () => void;
}

/** One question. The answer is sent to the plan when the member presses "Continue", and isn't stored anywhere else. */
export function QuestionPage({
  page,
  step,
  count,
  questions,
  onContinue,
  onSkip,
  onBack,
}: QuestionPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const { unboxYourPlan: header } = useTexts('appNavigation');
  const { back } = useTexts('general');
  const { goOn } = useWords();
  const isEnglish = useLanguage() === 'en';
  const isLooking = useSelector(mayOnlyLook);
  const name = useSelector(getHelpedName) ?? '';
  const { noteAnswered } = useContext(HubContext);
  const [chosen, setChosen] = useKeptState<readonly string[]>('chosen', []);
  // The ids of the last successful send. They are kept like chosen so that the two can still be
  // compared when the member returns, while isMissing is ordinary state and starts afresh.
  const [sent, setSent] = useKeptState<readonly string[]>('sent', []);
  const [isMissing, setMissing] = useState(false);

  const question = questions.answer?.data?.ubypHRAQuestions?.questions?.[PLACES[page] ?? 0];
  const {
    questionId = '',
    questionDescriptionEN,
    questionDescriptionES,
    type,
    answers = [],
  } = question ?? {};
  // A question without answers, or of another type, shows no options and can't be answered. It
  // mustn't block the member, so press moves on in that case.
  const isAsked = answers.length > 0 && (type === 'radio' || type === 'checkbox');
  const title = isEnglish ? questionDescriptionEN : questionDescriptionES;
  // Compares the ids as joined text, so ["a", "b"] matches "a,b" but not the same ids in another
  // order. The length check keeps an untouched question, where both lists are empty, from counting
  // as sent.
  const isSent = chosen.length > 0 && String(chosen) === String(sent);
  const words = {
    sent: texts.surveySent,
    refused: texts.surveyRefused,
    unknown: texts.surveyUnknown,
  };
  // isWritten marks a choice that would be lost on leaving: something is chosen and it differs
  // from what was sent.
  const sending = useSending(unboxYourPlan.actions.saveQuestionarySubmitRequest, {
    isWritten: chosen.length > 0 && !isSent,
    words,
    // Runs after the plan has accepted the answer. Storing the ids comes before moving on, as they
    // are what prevents a second send later.
    succeeded: () => {
      setSent(chosen);
      noteAnswered(page);
      onContinue();
    },
  });

  // Choosing something clears the request for an answer at once, without waiting for the next
  // press.
  const choose = (ids: readonly string[]) => {
    setMissing(false);
    setChosen(ids);
  };
  // The order of the checks matters. Looking, unanswerable and already sent questions move on
  // before the check for an empty choice, which would otherwise hold them back. With ["a"] chosen
  // and nothing sent, the first press sends answerIds ["a"], and after success a later press just
  // continues.
  const press = () => {
    countPress(goOn);
    if (isLooking || !isAsked || isSent) return onContinue();
    if (!chosen.length) return setMissing(true);
    return sending.send({ questionId, answerIds: [...chosen] });
  };
  // Counted under a fixed English name, whereas the button's label follows the member's language.
  const pressBack = () => {
    countPress('Back');
    onBack?.();
  };
  // The title stands for the question's content here, so a question without a description in this
  // language is treated as missing content.
  const state = partState(questions.state, title);
  // Back and skip are disabled while sending, so the member can't leave through them before the
  // outcome is known.
  const isBusy = sending.state === 'sending';
  // The sending bar appears just with a shown question, but skipping stays available so that a
  // failed load doesn't trap the member. Answers rest both for members who may only look and
  // whenever the sending state requires it.
  return (
    <StepPage
      header={header}
      step={step}
      count={count}
      progress={
        <>
          <AppText variant="smallBold">{fill(texts.surveyQuestion, { step, count })}</AppText>
          {` · ${texts.aboutYourHealth}`}
        </>
      }
      title={title}
      note={isLooking ? fill(texts.onlyTheirs, { name }) : texts.whyWeAskHealth}
      bottom={
        <>
          {state === 'shown' ? (
            <SendingBar
              title={goOn}
              state={sending.state}
              words={words}
              onPress={press}
              onFindOut={sending.findOut}
            />
          ) : null}
          {onBack ? <AppButton kind="outlined" title={back} disabled={isBusy} onPress={pressBack} /> : null}
          <AppButton kind="link" title={texts.skipQuestions} disabled={isBusy} onPress={onSkip} />
        </>
      }
    >
      <PageState state={state} onRetry={questions.retry}>
        {question && isAsked ? (
          <Answers
            question={question}
            chosen={chosen}
            onChoose={choose}
            isResting={isLooking || sending.isResting}
            isMissing={isMissing}
          />
        ) : null}
      </PageState>
    </StepPage>
  );
}
