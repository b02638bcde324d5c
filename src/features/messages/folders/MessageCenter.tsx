import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useHasRoom } from '@/components/text/useHasRoom';
import { countNews } from '@/member/links/navigationItems';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { Alerts } from '../alerts/Alerts';
import { useLetterLeft, useRoom } from '../drafts/useRoom';
import type { layouts } from '../screens';
import { countRecentAlerts, getUnreadCount } from '../selectors';
import { messages } from '../state';
import { useReport } from '../useReport';
import { Folders } from './Folders';
import { useIsBeside } from './useIsBeside';

/** The message centre, with its folders and the plan's announcements. */
export default function MessageCenter() {
  const texts = useTexts('messageCenter');
  const dispatch = useDispatch();
  const report = useReport();
  const begin = useRoom();
  const { navigate } = useModule<typeof layouts.redesign>();
  const isBeside = useIsBeside();
  const hasRoom = useHasRoom();
  const unread = useSelector(getUnreadCount);
  const news = useSelector(countNews);
  const isOnMessages = useSelector((root: object) => messages.read(root).messagesTabActive);

  const recent = useSelector(countRecentAlerts);

  useEffect(() => void dispatch(messages.actions.actionUnreadAlertsCountProp(recent)), [dispatch, recent]);
  useLetterLeft();
  const select = (key: 'messages' | 'notifications') => {
    if (key === 'notifications') report('VIEW_ALL_NOTIFICATIONS', 'NAVIGATION');
    dispatch(messages.actions.actionMessagesTabActive(key === 'messages'));
  };
  const compose = () => {
    report('COMPOSE_BUTTON', 'COMPOSE');
    return begin(() => navigate('composeFlow'));
  };
  const write = (
    <AppButton kind={isBeside ? 'outlined' : 'main'} title={texts.writeMessage} onPress={compose} />
  );
  const tabs = (
    <View style={styles.tabs}>
      <Tabs
        items={[
          { key: 'messages', title: texts.messages, badge: unread },
          { key: 'notifications', title: texts.planNews, badge: news },
        ]}
        selected={isOnMessages ? 'messages' : 'notifications'}
        onSelect={select}
      />
    </View>
  );
  const above = hasRoom ? null : (
    <>
      {tabs}
      <View style={styles.write}>{write}</View>
    </>
  );
  return (
    <>
      <AppHeader title="messageCenter" />
      <Screen scrolls={false} wide={isBeside} bottom={isBeside || !hasRoom ? null : write}>
        {hasRoom ? tabs : null}
        {isOnMessages ? (
          <Folders above={above}>{isBeside ? <View style={styles.write}>{write}</View> : null}</Folders>
        ) : (
          <Alerts above={above} />
        )}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ tabs: { paddingTop: 8 }, write: { paddingVertical: 15 } });
