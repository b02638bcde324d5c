import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { consentToRecording } from '@/services/analytics';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { useAnnouncements } from '../conversation/useAnnouncements';
import { useConversation } from '../conversation/useConversation';
import { Conversation } from '../drawing/Conversation';
import { InputBar } from '../drawing/InputBar';

/** The conversation with the plan's assistant. */
export default function ChatBot() {
  const { state, start, earlier } = useConversation();
  useWithoutTabBar(useIsFocused());
  useAnnouncements();
  useEffect(consentToRecording, []);
  return (
    <>
      <AppHeader title="chatView" hideMenu />
      <Screen scrolls={false} bottom={<InputBar isResting={state !== 'shown'} />}>
        <PageState state={state} onRetry={start}>
          <Conversation earlier={earlier} />
        </PageState>
      </Screen>
    </>
  );
}
