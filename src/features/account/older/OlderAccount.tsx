/*
 * Puts all sections of the account below each other on one scrolling page, with tabs that jump to
 * them. The selector decides which sections there are and in what order, and the tabs, the scroll
 * hook and the page all follow that list. Each section reports its height when it is laid out,
 * which the hook needs to match scroll positions with tabs. Pressing a tab goes through the same
 * hook, so the selected tab and the position stay in step.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useHasLargeText } from '@/components/text/useHasLargeText';
import { useAccountRules } from '@/member/account/useAccountRules';
import { useTexts } from '@/member/texts';
import { useKeptScroll } from '@/navigation/useKeptScroll';
import { textColumn } from '@/themes/metrics';
import { SectionContent } from './SectionContent';
import { getAccountData, type SectionKey } from './sections';
import { useSectionScroll } from './useSectionScroll';

/**
 * Used both by the scroll hook and by the styles. Sections report heights but not positions, so
 * these numbers must match the real layout. If the first section is 100 high, the second starts at
 * 20 + 100 + 25 = 145.
 */
const SPACING = { start: 20, gap: 25 };

/** The account of older plans on one page, with a row of tabs for its sections. */
export default function OlderAccount() {
  const texts = useTexts('myAccount');
  const sections = useSelector(getAccountData);
  const { state, retry } = useAccountRules();
  const place = useKeptScroll();
  // With large text, the tabs would fill a phone's screen, so they scroll away.
  const tabsStay = !useHasLargeText();
  // Zero until the first layout, and updated when the tabs change height, for example because
  // their text wraps.
  const [tabsHeight, setTabsHeight] = useState(0);
  // Tabs that scroll along push the first section down, so their height is part of the start. With
  // tabs of 60, the sections start at 20 + 60 = 80; with fixed tabs, which are outside the scroll
  // view, they start at 20.
  const scroll = useSectionScroll<SectionKey>(
    sections.map(({ key }) => key),
    { ...SPACING, start: SPACING.start + (tabsStay ? 0 : tabsHeight) },
    place.toTop,
  );
  // One element that is placed either above the scroll view or inside it. Until the hook has a
  // selected section, the first tab, profileOptimization, is marked.
  const tabs = (
    <View onLayout={({ nativeEvent }) => setTabsHeight(nativeEvent.layout.height)}>
      <Tabs
        items={sections.map(({ key, missing }) => ({ key, title: texts.sections[key], badge: missing }))}
        selected={scroll.selected ?? 'profileOptimization'}
        onSelect={scroll.show}
      />
    </View>
  );
  return (
    <>
      <AppHeader title="myAccount" />
      <Screen scrolls={false}>
        {tabsStay ? tabs : null}
        <ScrollView
          {...place.props}
          onScroll={event => {
            // This handler replaces the one that the spread props bring, so it has to call that
            // one itself. Without this, the kept scroll position would no longer be told about
            // scrolling.
            place.props.onScroll(event);
            scroll.onScroll(event);
          }}
        >
          {tabsStay ? null : tabs}
          <View style={styles.page}>
            {sections.map(({ key }) => (
              <View
                key={key}
                style={styles.section}
                onLayout={({ nativeEvent }) => scroll.measure(key, nativeEvent.layout.height)}
              >
                {/* The first section starts with the member's name, which is also the page's title. */}
                {key === 'profileOptimization' ? null : (
                  <AppText variant="heading">{texts.sections[key]}</AppText>
                )}
                <SectionContent section={key} />
              </View>
            ))}
            <PageState state={state} onRetry={retry} />
          </View>
        </ScrollView>
      </Screen>
    </>
  );
}

/**
 * The padding and gap of the page come from SPACING because the scroll hook counts with them. A
 * margin or gap added here alone would make the tabs jump to the wrong place.
 */
const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: textColumn,
    alignSelf: 'center',
    paddingVertical: SPACING.start,
    gap: SPACING.gap,
  },
  section: { gap: 10 },
});
