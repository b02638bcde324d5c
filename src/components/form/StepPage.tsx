import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Press } from '../buttons/usePress';
import { AppHeader, type HeaderAction } from '../page/AppHeader';
import { Screen } from '../page/Screen';
import { AppText } from '../text/AppText';
import { StepBars } from './StepBars';

interface StepPageProps extends PropsWithChildren {
  /** The title in the header. */
  header: string;
  /** Starts at 1. Omitted for pages that aren't a step. */
  step?: number;
  count?: number;
  /** The progress in words, if the header doesn't show it. */
  progress?: ReactNode;
  /** What all steps are for, in a few words above the question. */
  task?: string;
  /** The question for the member. */
  title?: string;
  note?: string;
  onBack?: Press;
  /** In the header: something else to do, such as asking for help. */
  action?: HeaderAction;
  bottom?: ReactNode;
  wide?: boolean;
}

/** The page of one step. `StepFrame` draws it; a task whose steps are separate screens does so itself. */
export function StepPage(props: StepPageProps) {
  const {
    header,
    step,
    count = 0,
    progress,
    task,
    title,
    note,
    onBack,
    action,
    bottom,
    wide,
    children,
  } = props;
  return (
    <>
      <AppHeader text={header} onBack={onBack} action={action} />
      <Screen bottom={bottom} wide={wide} step={title}>
        {step ? (
          <View style={styles.progress}>
            <StepBars step={step} count={count} />
            {progress ? <AppText variant="note">{progress}</AppText> : null}
          </View>
        ) : null}
        {task ? <AppText variant="smallBold">{task}</AppText> : null}
        {title ? <AppText variant="title">{title}</AppText> : null}
        {note ? <AppText variant="note">{note}</AppText> : null}
        {children}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ progress: { gap: 8 } });
