import { useDispatch } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { CheckBoxes } from '@/components/form/CheckBox';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { StepFrame } from '@/components/form/StepFrame';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';
import { ageInModule } from '../state';
import { useRecordStep } from '../useRecordStep';
import { type Choices, firstOpen, isAskedMore } from './choices';
import { MATTERS_CODES, REASON_CODES, WISHES_CODES } from './quizCodes';
import { LATER, PLACES, useQuizAnswers } from './useQuizAnswers';

type Place = (typeof PLACES)[number];

const MOST_THAT_MATTER = 3;

/** Each "Continue" saves, so that whoever is called away finds their answers again, on any device. */
export function Questions({ saved }: { saved: Choices }) {
  const dispatch = useDispatch();
  const texts = useTexts('ageInData');
  const { ageInHub } = useTexts('appNavigation');
  const record = useRecordStep('MEDICARE_QUIZ', { isTimed: false });
  const { pop, returnTo } = useModule<typeof layouts.digital>();
  const { choices, choose, save, problem, setProblem, ...quiz } = useQuizAnswers(saved);
  const [step, setStep] = useKeptState<Place>('step', PLACES[firstOpen(saved) ?? 0] ?? 'One');
  const number = PLACES.indexOf(step);

  const chosen = (place: Place) => choices.answers[PLACES.indexOf(place)] ?? [];
  const tick = (codes: readonly string[]) => (places: readonly number[]) => {
    const before = chosen(step);
    const changed = [...places, ...before].find(at => places.includes(at) !== before.includes(at));
    record(codes[changed ?? 0] ?? '');
    choose(number, places);
  };

  const countPress = (link_text: string) => sendEvent('link_click', { link_text, link_type: 'button' });
  const goOn = () => {
    countPress('Continue');
    return save();
  };
  const move = async (to: Place) => {
    if (PLACES.indexOf(to) < number) {
      record(`Q${number + 1}_BACK_BUTTON`);
      countPress('Back');
    } else if (!(await goOn())) return;
    setProblem(undefined);
    setStep(to);
  };
  const finish = async () => {
    if (await goOn()) returnTo('medicareEducationPage', { section: 'age_in_checklist' });
  };
  const leave = async () => {
    if (!choices.answers.some(places => places.length)) return pop();
    if (step === 'One' && chosen('One').length)
      dispatch(ageInModule.actions.postUpdatePopUpRequest({ isQuizRetaken: true }));
    const isSaved = await save();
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

  const options = (place: Place) =>
    (quiz.words[PLACES.indexOf(place)] ?? []).map((label, value) => ({ label, value }));
  const one = (place: Place) => (
    <RadioButtons
      boxed
      options={options(place)}
      selected={chosen(place)[0]}
      onSelect={at => choose(number, [at])}
      error={problem === 'missing' ? texts.chooseOne : undefined}
      contentUnder={at =>
        place === 'Four' && at === LATER && chosen(place)[0] === LATER ? (
          <DropDownButton
            title={texts.postponeTitle}
            entries={quiz.reasons.map((label, value) => ({ label, value }))}
            selected={choices.reason}
            onSelect={(_entry, reason) => {
              record(REASON_CODES[reason] ?? '');
              quiz.chooseReason(reason);
            }}
          />
        ) : null
      }
    />
  );
  const several = (place: Place, codes: readonly string[], most?: number) => (
    <CheckBoxes
      options={options(place)}
      checked={chosen(place)}
      onChange={tick(codes)}
      most={most}
      error={problem === 'missing' ? texts.chooseSome : undefined}
    />
  );
  const content = {
    One: one('One'),
    Two: several('Two', WISHES_CODES),
    Three: several('Three', MATTERS_CODES, MOST_THAT_MATTER),
    Four: one('Four'),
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
        check: () => {
          const isAnswered = chosen(place).length > 0;
          setProblem(isAnswered ? undefined : 'missing');
          return isAnswered;
        },
        content: content[place],
      }))}
    />
  );
}
