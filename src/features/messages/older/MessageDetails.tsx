/*
 * Shows one thread and lets the member step to its neighbours, pick another from a side list,
 * reply or delete. The thread on show is kept state that starts from the selected message, and the
 * neighbours are looked up in the store's list on each render. Each change of thread also records
 * how it was reached, and an effect then passes both to readThread. Deleting goes through a
 * confirmation dialog first.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { MessageThread } from '@/services/member/mail';
import { useIsBeside } from '../folders/useIsBeside';
import { useTopicName } from '../letters/useTopicName';
import type { layouts } from '../screens';
import { messages } from '../state';
import { MessageDialogModal } from './MessageDialogModal';
import { sendMailEvent } from './sendMailEvent';
import { SideList } from './thread/SideList';
import { Steps } from './thread/Steps';
import { ThreadLetters } from './thread/ThreadLetters';
import { isSame, readThread, type Way } from './threadActions';
import { useDeletion } from './useDeletion';

/**
 * Sent to trackPress once the member has confirmed a deletion, not when the question opens.
 */
const DELETED = {
  capability: 'FIND_CARE',
  subCapability: 'MESSAGE_CENTER',
  subSubCapability: 'PCP_CHANGE_NOTIFICATON_DELETE',
};

interface MessageDetailsProps {
  /**
   * Only the starting point. Stepping or picking replaces the shown thread without changing this
   * value.
   */
  selectedMessage: MessageThread;
}

/** One thread of the folder, with buttons for the previous and next one. */
export default function MessageDetails({ selectedMessage }: MessageDetailsProps) {
  const texts = useTexts('messageCenter');
  const store = useStore<object>();
  const trackPress = useTrackPress();
  const { navigate, pop } = useModule<typeof layouts.frog>();
  const isBeside = useIsBeside();
  const topicName = useTopicName();
  const threads = useSelector((root: object) => messages.read(root).totalMessages);
  // Thread and way are set together, so the effect below can't pair a new thread with the way the
  // previous one was reached. The way is 'opened' at first, then 'stepped' or 'picked'.
  const [{ shown, way }, show] = useKeptState('shown', { shown: selectedMessage, way: 'opened' as Way });
  const [isAsking, setAsking] = useState(false);
  // Gives the neighbours by position. At place 0, threads[-1] is undefined, so there is no
  // previous thread; in a list of five, place 4 looks up threads[5], so there is no next one.
  const place = threads.findIndex(thread => isSame(thread, shown));
  const { message } = shown;

  // An effect event sees the current thread and way without being a dependency. With those as
  // dependencies, the effect could run again for a thread that is already on show.
  const read = useEffectEvent(() => readThread(store, shown, way));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each thread
  useEffect(() => {
    // A message without a conversation id is shown but not passed to readThread.
    if (message.conversationId) read();
  }, [message.messageid]);

  // The label says which button was pressed, and the event is sent before the thread changes.
  const step = (thread: MessageThread, isNext: boolean) => {
    const [action, label] = isNext
      ? ['Next Mail', 'show next mail']
      : ['Previous Mail', 'show previous mail'];
    sendMailEvent(action, label);
    show({ shown: thread, way: 'stepped' });
  };
  // This page shows the thread that is being deleted, so it hands pop to the deletion. The folder
  // list calls the same hook without it.
  const deletion = useDeletion(pop);
  // Runs from the dialog's second button. The question closes first, and isDeleting then replaces
  // the letters and hides the reply and step buttons, so that the member can't act on the thread
  // meanwhile.
  const remove = () => {
    setAsking(false);
    sendMailEvent('Delete message', `selected delete message${message.conversationId ?? ''}`);
    trackPress(DELETED);
    void deletion.remove(shown);
  };
  // The message id is the Screen's key, so another thread gets a freshly mounted Screen instead of
  // inheriting the state of the last one. The side list sits outside it and stays mounted.
  return (
    <>
      <AppHeader text={topicName(message.category) || texts.message} hideMenu />
      <View style={styles.sides}>
        {isBeside ? (
          <SideList
            threads={threads}
            shown={shown}
            onSelect={thread => show({ shown: thread, way: 'picked' })}
          />
        ) : null}
        <View style={styles.thread}>
          <Screen
            key={message.messageid}
            bottom={
              deletion.isDeleting ? null : (
                <>
                  {message.category ? (
                    <AppButton title={texts.reply} onPress={() => navigate('composeMail', { message })} />
                  ) : null}
                  <Steps before={threads[place - 1]} after={threads[place + 1]} onStep={step} />
                </>
              )
            }
          >
            {deletion.isDeleting ? (
              <PageState state="loading" />
            ) : (
              <>
                <ThreadLetters thread={shown} isPicked={way === 'picked'} />
                <AppButton kind="link" title={texts.delete} onPress={() => setAsking(true)} />
              </>
            )}
          </Screen>
        </View>
      </View>
      <MessageDialogModal
        type={isAsking ? 'deleteMessage' : undefined}
        singleButtonAction={() => setAsking(false)}
        secondButtonAction={remove}
      />
    </>
  );
}

/**
 * When the side list is absent, the thread is alone in the row and fills its width.
 */
const styles = StyleSheet.create({
  sides: { flex: 1, flexDirection: 'row' },
  thread: { flex: 2 },
});
