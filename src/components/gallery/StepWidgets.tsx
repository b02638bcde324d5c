/*
 * Walks through a short series of questions in a StepFrame. The current step and the answers are
 * kept here, outside the content of the steps, so an answer survives moving to another step.
 * Finishing and leaving both call the same onLeave, and the answers aren't passed on.
 */
import { useState } from 'react';
import { RadioButtons } from '../form/RadioButtons';
import { StepFrame } from '../form/StepFrame';
import { SwitchRow } from '../form/SwitchRow';
import { AppText } from '../text/AppText';

type StepKey = 'health' | 'help' | 'letters';

const ratings = ['Good', 'Fair', 'Poor'].map(label => ({ value: label, label }));

/** Some steps are only for some people: if you are well, you aren't asked what help you need. */
export function StepWidgets({ onLeave }: { onLeave: () => void }) {
  // Undefined at first, so no step is named until StepFrame reports one through onStep.
  const [step, setStep] = useState<StepKey>();
  // Used twice: any rating satisfies the check of the first step, and 'Good' also leaves out the
  // second. With 'Fair' or 'Poor' all three steps remain.
  const [health, setHealth] = useState<string>();
  const [isPaperless, setPaperless] = useState(false);
  return (
    <StepFrame
      title="Unbox your plan"
      step={step}
      onStep={setStep}
      onDone={onLeave}
      onLeave={onLeave}
      leave="Save for later"
      hasBack
      steps={[
        {
          key: 'health',
          name: 'Your health',
          title: 'How would you rate your health in general?',
          note: 'We use your answer to suggest help that fits.',
          // Tests for undefined because nothing is preselected; the other steps have no check.
          check: () => health !== undefined,
          content: <RadioButtons options={ratings} selected={health} onSelect={setHealth} />,
        },
        {
          key: 'help',
          isLeftOut: health === 'Good',
          name: 'Help',
          title: 'You don’t have to face this alone',
          content: <AppText>Our nurses can help.</AppText>,
          skip: 'Skip',
        },
        {
          key: 'letters',
          name: 'Letters',
          title: 'How should we write to you?',
          next: 'Done',
          content: <SwitchRow title="Without paper" isOn={isPaperless} onChange={setPaperless} />,
        },
      ]}
    />
  );
}
