import { StackActions } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Inert } from '@/components/page/Inert';
import { useLinksFromOutside } from '@/member/links/useLinksFromOutside';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { isPlanEntered, settings } from '@/session/settings';
import { BottomTabBar } from './BottomTabBar';
import { NavigationOverlay } from './NavigationOverlay';
import { useForgetNotices } from './useForgetNotices';
import { useLoadAhead } from './useLoadAhead';
import { shownTab, type Tab, useTabs } from './useTabs';
import { useUnreadMark } from './useUnreadMark';

interface OpenPage {
  key: string;
  name: string;
  params?: object;
}

/** On these pages, the member has to answer a question before they go on. */
const QUESTIONS = ['interstitial', 'pendingEmailVerification'];

/** A feature without pages of its own is replaced by a page that knows its name. */
const featureOf = ({ name, params }: OpenPage) =>
  typeof params === 'object' && 'feature' in params ? String(params.feature) : name;

function openTab({ page, isRoot }: Tab, pageOnTop?: string) {
  if (isRoot) NavigationService.openPages(linkedPage(page));
  // Pressing the current tab returns to its first screen.
  else if (page === pageOnTop) NavigationService.dispatch(StackActions.replace(page));
  else NavigationService.open(page);
}

/** The open signed-in pages, from first to top, with the tab bar below them. */
export function WithTabBar({ pages, children }: PropsWithChildren<{ pages: readonly OpenPage[] }>) {
  const insets = useSafeAreaInsets();
  const isWanted = useSelector((root: object) => settings.read(root).showBottomTabBar);
  const tabs = useTabs();
  const forgetNotices = useForgetNotices();
  useUnreadMark();
  const [choice, setChoice] = useState<{ tab: string; over?: string }>();

  const top = pages.at(-1);
  const features = pages.map(featureOf);
  const isSettled = useSelector(isPlanEntered) && !QUESTIONS.includes(features.at(-1) ?? '');
  const isShown = isWanted && tabs.length > 0 && isSettled;
  useLinksFromOutside(isSettled);
  useLoadAhead(isSettled);
  // The destinations of a tab belong to the page over which they were opened.
  const open = isShown && choice?.over === top?.key ? tabs.find(({ key }) => key === choice?.tab) : undefined;

  const press = (tab: Tab) => {
    forgetNotices();
    sendEvent('bottom tab bar', 'open tab', tab.key);
    setChoice(undefined);
    if (!tab.destinations?.length) openTab(tab, top?.name);
    else if (tab.key !== open?.key) setChoice({ tab: tab.key, over: top?.key });
  };
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <SafeAreaInsetsContext value={isShown ? { ...insets, bottom: 0 } : insets}>
          <Inert isInert={open !== undefined} style={styles.page}>
            {children}
          </Inert>
          {open ? <NavigationOverlay tab={open} onClose={() => setChoice(undefined)} /> : null}
        </SafeAreaInsetsContext>
      </View>
      {isShown ? (
        <BottomTabBar tabs={tabs} selected={open ?? shownTab(tabs, features)} onPress={press} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
