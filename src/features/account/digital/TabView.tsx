/*
 * Shows the subcategories of one category as tabs, with the page of the selected tab below. The
 * keys handed in by navigation are looked up again in the member's own category list; unknown keys
 * drop out, and `openIn` then removes those without access. The chosen tab is kept state, and a
 * switch passes through `leaveScreen` before `choose` runs.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { findCategory, getCategoryList } from '@/member/account/categories';
import { useTexts } from '@/member/texts';
import { leaveScreen } from '@/navigation/unsent';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { AccountCategory } from '@/services/member/account';
import { colors } from '@/themes/colors';
import { CategoryPage } from '../host/CategoryPage';
import { getHasNoDependents, openIn } from '../menu/shownCategories';
import { textsOf } from '../menu/textsOf';

interface TabViewProps {
  /** The subcategories. */
  data: readonly AccountCategory[];
  /**
   * Serves as both the header text and the accessible name of the tab region.
   */
  parentLabel: string;
}

/** The pages of a category as tabs. Unsaved text stays when the member switches tabs. */
export default function TabView({ data, parentLabel }: TabViewProps) {
  const texts = useTexts('myAccount');
  const { kept } = useModule();
  const categories = useSelector(getCategoryList);
  const hasNoDependents = useSelector(getHasNoDependents);
  // The rights come from the member's configuration, never from the link.
  const children = openIn(
    data.flatMap(({ key }) => findCategory(categories, key) ?? []),
    hasNoDependents,
  );
  const [chosen, choose] = useKeptState('child', '');
  // The kept choice counts only while its tab exists. If `dependents` was chosen and the plan then
  // confirms that there are none, that tab disappears and the first remaining one is selected.
  // With no children at all the key is empty.
  const selected = children.some(({ key }) => key === chosen) ? chosen : (children[0]?.key ?? '');
  return (
    <>
      <AppHeader text={parentLabel} />
      <View role="region" aria-label={parentLabel} style={styles.tabs}>
        <Tabs
          items={children.map(({ key }) => ({ key, title: textsOf(texts, key).label }))}
          selected={selected}
          onSelect={key => leaveScreen(kept, () => choose(key))}
        />
      </View>
      <CategoryPage category={selected} />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 20, backgroundColor: colors.backgroundPrimary },
});
