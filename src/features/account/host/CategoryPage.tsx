/*
 * Resolves a category key to what the member sees: its own page if the current layout has one,
 * otherwise rows for its subcategories, otherwise a "not supported" text.
 */
import { useSelector } from 'react-redux';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { useModule } from '@/navigation/useModule';
import { CategoryRows } from '../menu/CategoryRows';
import { getShownChildren } from '../menu/shownCategories';
import { pagesOf } from './pages';

interface CategoryPageProps {
  category: string;
  /** Additional props from the link to this page. */
  given?: object;
}

/** The page of a category, or links to its subcategories. */
export function CategoryPage({ category, given = {} }: CategoryPageProps) {
  const { notSupported } = useTexts('myAccount');
  const { layout } = useModule();
  const children = useSelector((root: object) => getShownChildren(root, category));
  // The layout matters here: `dataSharing` leads to `OutsideApps` in the digital layout and to
  // `DataSharing` in the others.
  const page = pagesOf(layout)[category];
  // The key remounts the loader when the category changes, so component state from one tab's page
  // doesn't carry over into the next.
  if (page)
    return <Loaded key={category} load={page} props={given} name={`account/${category}`} isPart="page" />;
  return (
    <Screen>
      {children.length ? <CategoryRows categories={children} /> : <AppText>{notSupported}</AppText>}
    </Screen>
  );
}
