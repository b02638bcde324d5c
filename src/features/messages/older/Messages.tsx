/*
 * Shows a folder of message threads as one scrolling list, with ways to compose, open, delete,
 * filter and switch folder. useThreads supplies the threads, the current folder and order, and a
 * state that decides between the list, the failure dialog and the other page states. Choices from
 * the folder bar and the filter both go back through its choose function. Opening a thread hands
 * the whole thread to the details page. Entering the page also clears what an earlier message left
 * behind.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { AppHeader } from '@/components/page/AppHeader';
import { FloatingButton } from '@/components/page/FloatingButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { MessageThread } from '@/services/member/mail';
import type { layouts } from '../screens';
import { messages } from '../state';
import { forgetLeftMessage } from './compose/leftTopic';
import { FilterMessages } from './folder/FilterMessages';
import { FolderBar } from './folder/FolderBar';
import { MailListItem } from './folder/MailListItem';
import { useChangeNotices } from './folder/useChangeNotices';
import { type LinkedPage, useLinkedPage } from './folder/useLinkedPage';
import { useThreads } from './folder/useThreads';
import { MessageDialogModal } from './MessageDialogModal';
import { sendMailEvent } from './sendMailEvent';
import { useDeletion } from './useDeletion';

/** In points. The title fades over this distance while the list scrolls. */
const TOP = Platform.OS === 'android' ? 110 : 100;
/** Shorter lists need no button to return to the top. */
const LONG = 10;

const { actions } = messages;

/** The older message centre, which shows a whole folder in one list. */
export default function Messages(link: LinkedPage) {
  const texts = useTexts('messageCenter');
  const store = useStore<object>();
  const { navigate, pop } = useModule<typeof layouts.frog>();
  // The compose button and the button to the top need the state 'shown'; 'failed' opens the error
  // dialog.
  const { threads, folder, order, state, load, choose } = useThreads();
  const { remove } = useDeletion();
  const [isFiltering, setFiltering] = useState(false);
  // The list holds one extra item, 'bar', ahead of the threads, so a thread's index in the list is
  // one higher than in threads.
  const list = useRef<FlashListRef<MessageThread | 'bar'>>(null);
  const { height } = useWindowDimensions();
  // Stays 0 until the list reports its size, which keeps the button to the top hidden until then.
  const [contentHeight, setContentHeight] = useState(0);
  // The initializer creates the animated value once. Scrolling sets it directly, so the title
  // fades without rendering the page again.
  const [scrolled] = useState(() => new Animated.Value(0));
  useChangeNotices();
  useLinkedPage(link, state === 'shown');
  // Runs when the page mounts, because the store stays the same object. The promise can be left
  // alone, since forgetLeftMessage catches its own failures.
  useEffect(() => {
    store.dispatch(actions.actionSaveTopicName(''));
    store.dispatch(actions.actionSaveTopicCode(''));
    void forgetLeftMessage();
  }, [store]);

  const compose = () => {
    sendMailEvent('Compose Mail', 'navigate to compose mail');
    navigate('composeMail');
  };
  // Folder and order are put back to Inbox and Date in the store before the page goes. The store
  // outlives the page, so the choice would otherwise still be there on the next visit.
  const goBack = () => {
    store.dispatch(actions.updateSelectedFilterOption('Date'));
    store.dispatch(actions.updateSelectedMailOption('Inbox'));
    pop();
  };
  // Answers the failure dialog, both for its single button and when it is dismissed.
  const leave = () => {
    sendMailEvent('Error occored', 'error go back');
    NavigationService.goBack();
  };
  const openFilter = () => {
    sendMailEvent('show filer page', 'navigate to filter page');
    setFiltering(true);
  };
  // Compares with false, so a thread whose read flag is missing doesn't count as unread.
  const unread = threads.filter(({ message }) => message.read === false).length;
  // Both conditions matter, because rows can be short. In a window 800 points high, 12 threads
  // with 500 points of content qualify; 9 threads don't, however tall they are.
  const isLong = threads.length >= LONG && contentHeight > height / 2;
  // The bar is an item of the data so that sticky index 0 can pin it while the title above scrolls
  // away. It also means that the data is never empty, which is why the notice for an empty folder
  // is in the footer. The key joins folder and order, so a new choice mounts a new list instead of
  // keeping the old scroll position. The bar has its own item type, so its cell isn't reused for a
  // thread.
  return (
    <>
      <AppHeader title="messageCenter" onBack={goBack} />
      <Screen
        scrolls={false}
        bottom={state === 'shown' ? <AppButton title={texts.compose} onPress={compose} /> : null}
      >
        <PageState state={state} onRetry={load}>
          <FlashList
            key={[folder, order].join()}
            ref={list}
            CellRendererComponent={RecycledCell}
            data={['bar' as const, ...threads]}
            keyExtractor={item => (item === 'bar' ? item : item.message.messageid)}
            getItemType={item => (item === 'bar' ? item : 'thread')}
            stickyHeaderIndices={[0]}
            onScroll={({ nativeEvent }) => scrolled.setValue(nativeEvent.contentOffset.y)}
            onContentSizeChange={(_width, size) => setContentHeight(size)}
            ListHeaderComponent={
              <Animated.View
                style={[
                  styles.top,
                  { opacity: scrolled.interpolate({ inputRange: [0, TOP], outputRange: [1, 0] }) },
                ]}
              >
                <AppText variant="title">{texts.headerTitle}</AppText>
                <AppText variant="note">{`${unread} ${texts.unreadMessages}`}</AppText>
              </Animated.View>
            }
            renderItem={({ item }) =>
              item === 'bar' ? (
                <FolderBar folder={folder} onChoose={choose} onFilter={openFilter} />
              ) : (
                <MailListItem
                  thread={item}
                  onOpen={() => navigate('messageDetails', { selectedMessage: item })}
                  onDelete={() => void remove(item)}
                />
              )
            }
            ListFooterComponent={
              threads.length ? null : (
                <PageState state="empty" title={texts.noMails} message={texts.noMessageDesc} />
              )
            }
          />
        </PageState>
        {isLong && state === 'shown' ? (
          <FloatingButton
            title={texts.toTop}
            icon={ArrowUp}
            toggle={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
          />
        ) : null}
      </Screen>
      {isFiltering ? (
        <FilterMessages
          folder={folder}
          order={order}
          selectedFilter={(...choice) => {
            // The filter closes before the choice is made, so it doesn't cover the page while the
            // threads load.
            setFiltering(false);
            void choose(...choice);
          }}
          dismissFilterMessages={() => setFiltering(false)}
        />
      ) : null}
      <MessageDialogModal
        type={state === 'failed' ? 'messageSentError' : undefined}
        singleButtonAction={leave}
      />
    </>
  );
}

/**
 * The title's height follows its fading distance: 110 gives at least 98 points on Android, and 100
 * gives 88 elsewhere.
 */
const styles = StyleSheet.create({
  top: { minHeight: TOP - 12, justifyContent: 'center', gap: 4, paddingVertical: 15 },
});
