import Send from 'lucide-react-native/icons/send-horizontal';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { newSessionId } from '@/services/transaction';
import { textColumn } from '@/themes/metrics';
import { replaceMessages } from '../conversation/converse';
import { assistantMessage } from '../conversation/messages';
import { onSend } from '../conversation/say';
import { useAnnouncements } from '../conversation/useAnnouncements';
import { Conversation } from '../drawing/Conversation';
import { InputBar } from '../drawing/InputBar';
import { WhereToCall } from '../drawing/WhereToCall';
import { chatBot } from '../state';

/**
 * The simple conversation of the older platform. It is only available in English. In other languages, a document with
 * answers is shown.
 */
export default function ChatBot() {
  const store = useStore<object>();
  const language = useLanguage();
  const { chatBubble, greeting } = useTexts('chatBot');
  const address = useSelector((root: object) => getDashboardConfig(root)?.urls?.chatSpanishFAQ);
  useEffect(() => {
    store.dispatch(chatBot.actions.sessionIdCapture(newSessionId()));
    store.dispatch(chatBot.actions.changeIsOlder(true));
    replaceMessages(store, [assistantMessage({ text: greeting })]);
    return () => void store.dispatch(chatBot.actions.changeIsOlder(false));
  }, [store, greeting]);
  useAnnouncements();
  const header = <AppHeader title="chatView" hideMenu />;
  if (language !== 'en')
    return (
      <>
        {header}
        <View style={styles.danger}>
          <EmergencyCard />
        </View>
        <PdfViewPage
          state={address ? 'shown' : 'empty'}
          document={address ? { address } : undefined}
          title={chatBubble}
        />
      </>
    );
  return (
    <>
      {header}
      <Screen scrolls={false} bottom={<InputBar icon={Send} onSend={text => onSend(store, text)} />}>
        <WhereToCall />
        <Conversation />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  danger: { width: '100%', maxWidth: textColumn + 40, alignSelf: 'center', padding: 20, paddingTop: 15 },
});
