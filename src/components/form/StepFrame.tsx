import { type PropsWithChildren, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { ModuleContext } from '@/navigation/useModule';
import { AppButton } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';
import { StepPage } from './StepPage';

export interface Step<Key extends string = string> {
  /** Identifies the step, whichever others are left out. */
  key: Key;
  /** For members who don't have to answer this. */
  isLeftOut?: boolean;
  /** One word, next to the progress. */
  name: string;
  /** The question for the member, unless the content contains it. */
  title?: string;
  note?: string;
  content: ReactNode;
  /** Shows the member what is missing, and returns whether they may continue. */
  check?: () => boolean;
  /** The main button's title instead of "Continue". */
  next?: string;
  /** The title of a button that skips the step. */
  skip?: string;
  /** For a skip that leads elsewhere than to the next step. */
  onSkip?: () => void;
  /** The content has its own way to continue. */
  hasOwnButtons?: boolean;
}

interface StepFrameProps<Key extends string> {
  /** The purpose of all steps. */
  title: string;
  /** All possible steps, in order. */
  steps: readonly Step<Key>[];
  /**
   * The key of the current step; undefined for the first. Store it, and the member returns to the same step,
   * even on another day. If a step no longer applies, the next one is shown.
   */
  step: Key | undefined;
  onStep: (step: Key) => void;
  /** Called after the last step. */
  onDone: () => void;
  /** Called by "Back" on the first step, and by "Cancel" on any. */
  onLeave: () => void;
  /** Called by "Back" on the first step instead, if that differs. */
  onBackOut?: () => void;
  /** Replaces "Cancel" with what happens to the answers, such as "Save for later". "" removes the button. */
  leave?: string;
  /** Adds a "Back" button to the arrow in the header. */
  hasBack?: boolean;
  /** Above the buttons: how the sending went. */
  notice?: ReactNode;
  busy?: boolean;
  /** Replaces the main button. */
  instead?: ReactNode;
}

const isAsked = ({ isLeftOut }: Step) => !isLeftOut;

/** A task in steps, with one question at a time. The caller keeps the answers. */
export function StepFrame<Key extends string>(props: StepFrameProps<Key>) {
  const { title, steps, step, onStep, onDone, onLeave, hasBack, notice, busy, instead } = props;
  const { onBackOut = onLeave } = props;
  const words = useWords();
  const texts = useTexts('general');
  const leave = props.leave ?? texts.cancel;
  const asked = steps.filter(isAsked);
  const place = steps.findIndex(({ key }) => key === step);
  const shown = steps.slice(Math.max(place, 0)).find(isAsked) ?? asked.at(-1);
  const position = asked.findIndex(({ key }) => key === shown?.key);
  const before = asked[position - 1];
  const after = asked[position + 1];

  const back = () => (before ? onStep(before.key) : onBackOut());
  if (!shown) return null;

  const goOn = () => (after ? onStep(after.key) : onDone());
  const buttons = (
    <>
      {instead ?? (
        <AppButton
          title={shown.next ?? words.goOn}
          busy={busy}
          onPress={() => (shown.check?.() ?? true) && goOn()}
        />
      )}
      {(hasBack && before) || shown.skip ? (
        <View style={styles.sides}>
          {hasBack && before ? (
            <AppButton
              kind="outlined"
              title={texts.back}
              disabled={busy}
              onPress={back}
              style={styles.side}
            />
          ) : null}
          {shown.skip ? (
            <AppButton
              kind="link"
              title={shown.skip}
              disabled={busy}
              onPress={shown.onSkip ?? goOn}
              style={styles.side}
            />
          ) : null}
        </View>
      ) : null}
      <AppButton kind={hasBack ? 'link' : 'outlined'} title={leave} disabled={busy} onPress={onLeave} />
    </>
  );
  return (
    <KeptStep key={shown.key} name={shown.key}>
      <StepPage
        header={title}
        step={position + 1}
        count={asked.length}
        progress={
          <>
            <AppText variant="smallBold">{words.step(position + 1, asked.length)}</AppText>
            {` · ${shown.name}`}
          </>
        }
        title={shown.title}
        note={shown.note}
        onBack={back}
        bottom={
          shown.hasOwnButtons && !instead ? (
            notice
          ) : (
            <>
              {notice}
              {buttons}
            </>
          )
        }
      >
        {shown.content}
      </StepPage>
    </KeptStep>
  );
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  side: { flexGrow: 1, flexBasis: 120 },
});

function keptIn(all: Map<string, unknown>, name: string) {
  const key = `step ${name}`;
  const kept = all.get(key) ?? new Map();
  all.set(key, kept);
  return kept as Map<string, unknown>;
}

/** Each step opens at its top, and keeps the member's place while they are on others. */
export function KeptStep({ name, children }: PropsWithChildren<{ name: string }>) {
  const module = useContext(ModuleContext);
  const [kept] = useState(() => keptIn(module?.kept ?? new Map(), name));
  return <ModuleContext value={module && { ...module, kept, step: name }}>{children}</ModuleContext>;
}
