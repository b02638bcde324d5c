import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { keepNewest } from '../conversation/converse';
import { resetChatBot } from '../conversation/session';
import type { layouts } from '../screens';
import { chatBot } from '../state';

/** In milliseconds. Gives the new conversation time to start before the member leaves the old one. */
const LEAVES_AFTER = 4000;

const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** When members leave after talking to the assistant, asks whether they want the conversation as a document. */
export function useLeaving() {
  const store = useStore<object>();
  const navigation = useNavigation();
  const { navigate } = useModule<typeof layouts.frognew>();
  const texts = useTexts('chatBot');
  const hasTalked = useSelector((root: object) => chatBot.read(root).exitAlert);
  const [isAsked, setAsked] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const wayOut = useRef<NavigationAction>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  usePreventRemove(hasTalked && !isLeaving, ({ data }) => {
    if (NavigationService.isForced()) return navigation.dispatch(data.action);
    Keyboard.dismiss();
    wayOut.current = data.action;
    setAsked(true);
  });
  const navigatoToSaveTranscript = (session: string) => navigate('saveTranscript', { data: session });
  /** Opens the page that the member has chosen. Going back leads to the home. */
  const goOn = () => {
    keepNewest(store);
    const chosen = wayOut.current;
    if (!chosen || WAYS_BACK.includes(chosen.type)) NavigationService.returnTo('home');
    else navigation.dispatch(chosen);
  };
  const leave = (end: (session: string) => void) => {
    const { sessionIDValue } = chatBot.read(store.getState());
    setAsked(false);
    setLeaving(true);
    // Pages above this one would hide both the wait and the document.
    NavigationService.returnTo('chatView');
    void resetChatBot(store);
    timer.current = setTimeout(end, LEAVES_AFTER, sessionIDValue);
  };

  return {
    isLeaving,
    navigatoToSaveTranscript: () => navigatoToSaveTranscript(chatBot.read(store.getState()).sessionIDValue),
    exitPrompt: (
      <AppModal
        isVisible={isAsked}
        title={texts.beforeYouGo}
        message={texts.downloadRecords}
        buttons={[
          { title: texts.no, kind: 'outlined', onPress: () => leave(goOn) },
          { title: texts.yes, onPress: () => leave(navigatoToSaveTranscript) },
        ]}
        onDismiss={() => setAsked(false)}
      />
    ),
  };
}
