import { useState } from 'react';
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
import { ask } from '@/slices/flowMiddleware';
import type { layouts } from '../screens';
import { ageInModule } from '../state';
import { useRecordStep } from '../useRecordStep';
import { type Choices, firstOpen, isAskedMore, quizOf } from './choices';
import { MATTERS_CODES, REASON_CODES, WISHES_CODES } from './quizCodes';

const PLACES = ['One', 'Two', 'Three', 'Four'] as const;
type Place = (typeof PLACES)[number];

/** "I'll sign up later", which is asked why. */
const LATER = 1;
const MOST_THAT_MATTER = 3;

const linesOf = (text: string) => text.split('\n');

/** Each "Continue" saves, so that whoever is called away finds their answers again, on any device. */
export function Questions({ saved }: { saved: Choices }) {
  const dispatch = useDispatch();
  const texts = useTexts('ageInData');
  const { ageInHub } = useTexts('appNavigation');
  const record = useRecordStep('MEDICARE_QUIZ', { isTimed: false });
  const { pop, returnTo } = useModule<typeof layouts.digital>();
  const [choices, setChoices] = useKeptState('choices', saved);
  const [step, setStep] = useKeptState<Place>('step', PLACES[firstOpen(saved) ?? 0] ?? 'One');
  const [problem, setProblem] = useState<'missing' | 'notSaved'>();
  const [isSaving, setSaving] = useState(false);
  const [stored, setStored] = useState(saved);
  const number = PLACES.indexOf(step);
  const words = PLACES.map(place => linesOf(texts[`quizQuestion${place}Answers`]));
  const reasons = linesOf(texts.postponeReasons);

  const chosen = (place: Place) => choices.answers[PLACES.indexOf(place)] ?? [];
  const choose = (places: readonly number[]) => {
    setProblem(undefined);
    const answers = choices.answers.map((old, at) => (at === number ? places : old));
    // Only who waits has a reason to.
    setChoices({ answers, reason: answers.at(-1)?.includes(LATER) ? choices.reason : undefined });
  };
  const tick = (codes: readonly string[]) => (places: readonly number[]) => {
    const before = chosen(step);
    const changed = [...places, ...before].find(at => places.includes(at) !== before.includes(at));
    record(codes[changed ?? 0] ?? '');
    choose(places);
  };

  /** Resolves to whether it was saved; to nothing once the member has signed out. */
  const save = async () => {
    setSaving(true);
    const { ended } = await ask(
      { dispatch },
      ageInModule.actions.postSaveQuizRequest(quizOf(choices, words, reasons)),
    );
    setSaving(false);
    if (ended === 'void') return undefined;
    if (ended === 'succeeded') setStored(choices);
    setProblem(ended === 'succeeded' ? undefined : 'notSaved');
    return ended === 'succeeded';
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
    (words[PLACES.indexOf(place)] ?? []).map((label, value) => ({ label, value }));
  const one = (place: Place) => (
    <RadioButtons
      boxed
      options={options(place)}
      selected={chosen(place)[0]}
      onSelect={at => choose([at])}
      error={problem === 'missing' ? texts.chooseOne : undefined}
      contentUnder={at =>
        place === 'Four' && at === LATER && chosen(place)[0] === LATER ? (
          <DropDownButton
            title={texts.postponeTitle}
            entries={reasons.map((label, value) => ({ label, value }))}
            selected={choices.reason}
            onSelect={(_entry, reason) => {
              record(REASON_CODES[reason] ?? '');
              setChoices({ ...choices, reason });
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
      onBackOut={() => (JSON.stringify(choices) === JSON.stringify(stored) ? pop() : void leave())}
      leave={texts.saveForLater}
      hasBack
      busy={isSaving}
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
