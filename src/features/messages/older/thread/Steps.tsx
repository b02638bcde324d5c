/*
 * Offers links to the neighbours of the open thread and tells the caller which one was pressed and
 * in which direction.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import type { MessageThread } from '@/services/member/mail';

interface StepsProps {
  before?: MessageThread;
  after?: MessageThread;
  onStep: (thread: MessageThread, isNext: boolean) => void;
}

/** Buttons for the previous and the next thread. */
export function Steps({ before, after, onStep }: StepsProps) {
  const texts = useTexts('messageCenter');
  // A thread without neighbours gets no row at all.
  if (!before && !after) return null;
  return (
    <View style={styles.steps}>
      {before ? (
        <AppButton kind="link" title={`← ${texts.previous}`} onPress={() => onStep(before, false)} />
      ) : (
        <View />
      )}
      {after ? <AppButton kind="link" title={`${texts.next} →`} onPress={() => onStep(after, true)} /> : null}
    </View>
  );
}

/**
 * `space-between` puts a lone child at the start, so an empty view stands in for a missing
 * `before` and keeps the next link at the far end.
 */
const styles = StyleSheet.create({ steps: { flexDirection: 'row', justifyContent: 'space-between' } });
