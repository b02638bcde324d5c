import { type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/useHardwareBack';
import { ModuleContext } from '@/navigation/useModule';
import { AppButton } from '../buttons/AppButton';
import { AppHeader } from '../page/AppHeader';
import { Screen } from '../page/Screen';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';
import { StepBars } from './StepBars';

export interface Step {
  /** In a word, beside the progress. */
  name: string;
  /** What the member is asked, unless the content says it. */
  title?: string;
  note?: string;
  content: ReactNode;
  /** Tells the member what is missing, and whether they may go on. */
  check?: () => boolean;
  /** What the main button says instead of "Continue". */
  next?: string;
  /** The content leads on by itself. */
  hasOwnButtons?: boolean;
}

interface StepFrameProps {
  /** What the steps lead to. */
  title: string;
  steps: readonly Step[];
  /** The position of the step on show. Whoever keeps it can bring the member back to it. */
  step: number;
  onStep: (step: number) => void;
  /** After the last step. */
  onDone: () => void;
  /** From the first step back, and from any step with "Cancel". */
  onLeave: () => void;
  /** Above the buttons: how the sending went. */
  notice?: ReactNode;
  busy?: boolean;
  /** Takes the place of the main button. */
  instead?: ReactNode;
}

/** A task in steps, one question at a time. What the steps ask is kept by whoever draws them. */
export function StepFrame(props: StepFrameProps) {
  const { title, steps, step, onStep, onDone, onLeave, notice, busy, instead } = props;
  const words = useWords();
  const { cancel } = useTexts('general');
  const module = useContext(ModuleContext);
  /** Each step opens at its top, and the member comes back to where they were in it. */
  const [kept] = useState(() => steps.map(() => new Map<string, unknown>()));
  const shown = steps[step];
  const back = () => (step > 0 ? onStep(step - 1) : onLeave());
  useHardwareBack(() => {
    back();
    return true;
  }, step > 0);
  if (!shown) return null;

  const goOn = () => {
    if (shown.check && !shown.check()) return;
    if (step + 1 < steps.length) onStep(step + 1);
    else onDone();
  };
  return (
    <ModuleContext value={module && { ...module, kept: kept[step] ?? module.kept }}>
      <AppHeader text={title} onBack={back} />
      <Screen
        key={step}
        bottom={
          shown.hasOwnButtons && !instead ? (
            notice
          ) : (
            <>
              {notice}
              {instead ?? <AppButton title={shown.next ?? words.goOn} busy={busy} onPress={goOn} />}
              <AppButton kind="outlined" title={cancel} disabled={busy} onPress={onLeave} />
            </>
          )
        }
      >
        <View style={styles.progress}>
          <StepBars step={step + 1} count={steps.length} />
          <AppText variant="note" role="status">
            <AppText variant="smallBold">{words.step(step + 1, steps.length)}</AppText>
            {` · ${shown.name}`}
          </AppText>
        </View>
        {shown.title ? <AppText variant="title">{shown.title}</AppText> : null}
        {shown.note ? <AppText variant="note">{shown.note}</AppText> : null}
        {shown.content}
      </Screen>
    </ModuleContext>
  );
}

const styles = StyleSheet.create({ progress: { gap: 8 } });
