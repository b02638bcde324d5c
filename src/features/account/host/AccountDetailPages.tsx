import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { NavigationService } from '@/navigation/NavigationService';
import type { AccountCategory } from '@/services/member/account';
import { CategoryRows } from '../menu/CategoryRows';
import { getShownChildren } from '../menu/shownCategories';
import { textsOf } from '../menu/textsOf';
import { pages } from './pages';

interface AccountDetailPagesProps {
  /** The category on show. Its rights and what lies in it come with the member's configuration. */
  data?: AccountCategory;
  /** The category above it, which names the page where it has no name of its own. */
  parentLabel?: string;
  comingFromMessageCenter?: boolean;
}

/** One category of the account's menu: its page, or what lies in it. */
export default function AccountDetailPages(props: AccountDetailPagesProps) {
  const { data, parentLabel = '', comingFromMessageCenter } = props;
  const texts = useTexts('myAccount');
  const key = data?.key ?? '';
  const children = useSelector((root: object) => getShownChildren(root, key));
  const page = pages[key];
  return (
    <>
      <AppHeader
        text={textsOf(texts, key).title || parentLabel}
        onBack={comingFromMessageCenter ? () => NavigationService.goBack() : undefined}
      />
      {page ? (
        <Loaded key={key} load={page} props={props} name={`account/${key}`} isPart />
      ) : (
        <Screen>
          {children.length ? <CategoryRows categories={children} /> : <AppText>{texts.notSupported}</AppText>}
        </Screen>
      )}
    </>
  );
}
