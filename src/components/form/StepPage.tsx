import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Press } from '../buttons/usePress';
import { AppHeader, type HeaderAction } from '../page/AppHeader';
import { Screen } from '../page/Screen';
import { AppText } from '../text/AppText';
import { StepBars } from './StepBars';

interface StepPageProps extends PropsWithChildren {
  /** What the header says. */
  header: string;
  /** From 1. Left out by pages that no step is. */
  step?: number;
  count?: number;
  /** Says in words how far the member has come, where the header doesn't. */
  progress?: ReactNode;
  /** What all the steps are for, in a few words over the question. */
  task?: string;
  /** What the member is asked. */
  title?: string;
  note?: string;
  onBack?: Press;
  /** In the header: what else there is to do, such as asking for help. */
  action?: HeaderAction;
  bottom?: ReactNode;
  wide?: boolean;
}

/** The page of one step. `StepFrame` draws it; a task whose steps are screens of their own does so itself. */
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
      <Screen bottom={bottom} wide={wide}>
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
