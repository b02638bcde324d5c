/*
 * Puts the account menu, the ID card and the settings behind three tabs on one screen. The
 * selected tab is kept state that starts at the account menu, and only the content of that tab is
 * mounted. The card page is loaded on demand for the member's card layout, with its own header
 * switched off because this screen already has one.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { getIdCardLayout } from '@/features/idCard/selectors';
import { hasIdCard } from '@/member/links/navigationKeys';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { useKeptState } from '@/navigation/useModule';
import { colors } from '@/themes/colors';
import { textColumn } from '@/themes/metrics';
import { Settings } from '../settings/Settings';
import { cardPages } from './cardPages';
import { MenuTab } from './MenuTab';

/**
 * The order here is the order on screen. The keys are also text keys, since each tab's title is
 * read as `texts[key]`, so a new tab needs a text of the same name.
 */
const TABS = ['myAccountHeader', 'idCard', 'settings'] as const;
type Tab = (typeof TABS)[number];

/** The member's account: what they can change, their card, and the app's settings. */
export default function AccountMenu() {
  const texts = useTexts('myAccount');
  const cardLayout = useSelector(getIdCardLayout);
  const showsIdCard = useSelector(hasIdCard);
  const [tab, setTab] = useKeptState<Tab>('tab', 'myAccountHeader');
  // Only the card's tab is conditional; without an ID card, the account and settings tabs remain.
  const items = TABS.filter(key => key !== 'idCard' || showsIdCard);
  return (
    <>
      <AppHeader title="myAccount" />
      <View role="region" aria-label={texts.myAccountHeader} style={styles.ground}>
        <View style={styles.tabs}>
          <Tabs items={items.map(key => ({ key, title: texts[key] }))} selected={tab} onSelect={setTab} />
        </View>
      </View>
      {tab === 'myAccountHeader' ? <MenuTab /> : null}
      {tab === 'idCard' ? (
        <Loaded load={cardPages[cardLayout]} props={{ enableHeader: false }} isPart="page" />
      ) : null}
      {tab === 'settings' ? <Settings /> : null}
    </>
  );
}

/**
 * The extra 40 in the width limit makes up for the padding of 20 on both sides, so the tabs
 * themselves are at most `textColumn` wide.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.backgroundPrimary },
  /** As wide as the text below. */
  tabs: { width: '100%', maxWidth: textColumn + 40, alignSelf: 'center', paddingHorizontal: 20 },
});
