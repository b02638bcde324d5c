/*
 * Walks the member through up to four quiz questions in a StepFrame and saves at each forward
 * step. The answers, the problem flag and the save call live in useQuizAnswers, which is shared
 * with the Answers shown in each step, while this component keeps only the current step. If the
 * first answer says that the member has signed up already, the other questions are left out and
 * the first one leads straight to the checklist.
 */
import { useDispatch } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { StepFrame } from '@/components/form/StepFrame';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';
import { ageInModule } from '../state';
import { useRecordStep } from '../useRecordStep';
import { Answers } from './Answers';
import { type Choices, firstOpen, isAskedMore } from './choices';
import { PLACES, type Place, useQuizAnswers } from './useQuizAnswers';

/** Each "Continue" saves the answers, so that members who are interrupted can go on later, on any device. */
export function Questions({ saved }: { saved: Choices }) {
  const dispatch = useDispatch();
  const texts = useTexts('ageInData');
  const { ageInHub } = useTexts('appNavigation');
  const record = useRecordStep('MEDICARE_QUIZ', { isTimed: false });
  const { pop, returnTo } = useModule<typeof layouts.digital>();
  // Choices start from the saved answers, and isSaved turns false as soon as they differ from what
  // was last stored. Backing out then goes through leave instead of closing at once.
  const quiz = useQuizAnswers(saved);
  const { choices, save, problem, setProblem } = quiz;
  // Resumes at the first open question: with saved answers [[0], [2], [], []], firstOpen gives 2,
  // so the step is 'Three'. If nothing is open it gives undefined, and the quiz starts at 'One'.
  const [step, setStep] = useKeptState<Place>('step', PLACES[firstOpen(saved) ?? 0] ?? 'One');
  const number = PLACES.indexOf(step);

  // Choosing nothing leaves an empty list, whose length 0 counts as no answer.
  const hasAnswer = (place: Place) => Boolean(choices.answers[PLACES.indexOf(place)]?.length);

  const countPress = (link_text: string) => sendEvent('link_click', { link_text, link_type: 'button' });
  // Resolves to save's result. Both false (not saved) and undefined (signed out) are falsy, so
  // callers stay on the step in either case.
  const goOn = () => {
    countPress('Continue');
    return save();
  };
  // Going back needs no save, because the choices stay in state. Going forward waits for the save
  // and stops if it fails, which leaves the 'notSaved' banner in place.
  const move = async (to: Place) => {
    if (PLACES.indexOf(to) < number) {
      record(`Q${number + 1}_BACK_BUTTON`);
      countPress('Back');
    } else if (!(await goOn())) return;
    setProblem(undefined);
    setStep(to);
  };
  // The checklist opens only after the last answers are stored.
  const finish = async () => {
    if (await goOn()) returnTo('medicareEducationPage', { section: 'age_in_checklist' });
  };
  const leave = async () => {
    // With no answer at all there is nothing to save, so the quiz closes without an alert.
    if (!choices.answers.some(places => places.length)) return pop();
    if (step === 'One' && hasAnswer('One'))
      dispatch(ageInModule.actions.postUpdatePopUpRequest({ isQuizRetaken: true }));
    const isSaved = await save();
    // The member has signed out during the save, so no alert is shown.
    if (isSaved === undefined) return;
    showAlert({
      title: isSaved ? texts.savedTitle : texts.answerNotSaved,
      message: isSaved ? texts.savedText : undefined,
      buttons: [
        { title: texts.leaveQuiz, cancels: true, onPress: () => pop() },
        {
          title: texts.takeQuiz,
          onPress: () =>
            sendEvent('link_click', {
              link_type: 'modal button',
              link_text: 'take quiz',
              modal_name: 'abandon medicare age-in quiz',
              modal_location: 'medicare age-in quiz',
            }),
        },
      ],
    });
  };

  return (
    <StepFrame
      title={ageInHub}
      step={step}
      onStep={move}
      onDone={finish}
      onLeave={() => {
        record(`Q${number + 1}_SAVE_AND_COME_BACK`);
        void leave();
      }}
      onBackOut={() => (quiz.isSaved ? pop() : void leave())}
      leave={texts.saveForLater}
      hasBack
      busy={quiz.isSaving}
      notice={
        problem === 'notSaved' ? <MessageBanner level="error">{texts.answerNotSaved}</MessageBanner> : null
      }
      steps={PLACES.map(place => ({
        key: place,
        name: texts[`quizQuestion${place}Header`],
        title: texts[`quizQuestion${place}Title`],
        note: place === 'Three' ? texts.upToThree : undefined,
        isLeftOut: place !== 'One' && !isAskedMore(choices),
        next: place === 'Four' || !isAskedMore(choices) ? texts.toChecklist : undefined,
        // Runs on the current choices and replaces any earlier problem: 'missing' without an
        // answer, otherwise none.
        check: () => {
          setProblem(hasAnswer(place) ? undefined : 'missing');
          return hasAnswer(place);
        },
        content: <Answers place={place} quiz={quiz} record={record} />,
      }))}
    />
  );
}
