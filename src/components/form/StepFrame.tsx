import { type PropsWithChildren, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { ModuleContext } from '@/navigation/useModule';
import { AppButton } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';
import { StepPage } from './StepPage';

export interface Step<Key extends string = string> {
  /** Stands for the step, whatever others come and go. */
  key: Key;
  /** For members who aren't asked this. */
  isLeftOut?: boolean;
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
  /** Offers to pass the step by, in these words. */
  skip?: string;
  /** Where that leads elsewhere than to the next step. */
  onSkip?: () => void;
  /** The content leads on by itself. */
  hasOwnButtons?: boolean;
}

interface StepFrameProps<Key extends string> {
  /** What the steps lead to. */
  title: string;
  /** All that there may be, in their order. */
  steps: readonly Step<Key>[];
  /**
   * The key of the step on show; without one it is the first. Keep it, and the member comes back to the same step, even on
   * another day. A step that is no longer asked gives way to the next.
   */
  step: Key | undefined;
  onStep: (step: Key) => void;
  /** After the last step. */
  onDone: () => void;
  /** From the first step back, and from any step with "Cancel". */
  onLeave: () => void;
  /** From the first step back, where that isn't the same. */
  onBackOut?: () => void;
  /** Says instead of "Cancel" what becomes of the answers, such as "Save for later". Without words there is no button. */
  leave?: string;
  /** Also a button that goes back, beside the arrow in the header. */
  hasBack?: boolean;
  /** Above the buttons: how the sending went. */
  notice?: ReactNode;
  busy?: boolean;
  /** Takes the place of the main button. */
  instead?: ReactNode;
}

const isAsked = ({ isLeftOut }: Step) => !isLeftOut;

/** A task in steps, one question at a time. What the steps ask is kept by whoever draws them. */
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

/** Each step opens at its top, and the member comes back to where they were in it. */
export function KeptStep({ name, children }: PropsWithChildren<{ name: string }>) {
  const module = useContext(ModuleContext);
  const [kept] = useState(() => keptIn(module?.kept ?? new Map(), name));
  return <ModuleContext value={module && { ...module, kept, step: name }}>{children}</ModuleContext>;
}
