import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { AccountCategory } from '@/services/member/account';
import { textsOf } from '../menu/textsOf';
import { CategoryPage } from './CategoryPage';

interface AccountDetailPagesProps {
  /** The category on show. Its rights and what lies in it come with the member's configuration. */
  data?: AccountCategory;
  /** The category above it, which names the page where it has no name of its own. */
  parentLabel?: string;
  comingFromMessageCenter?: boolean;
}

/** One category of the account's menu. */
export default function AccountDetailPages(props: AccountDetailPagesProps) {
  const { data, parentLabel = '', comingFromMessageCenter } = props;
  const texts = useTexts('myAccount');
  const key = data?.key ?? '';
  return (
    <>
      <AppHeader
        text={textsOf(texts, key).title || parentLabel}
        onBack={comingFromMessageCenter ? () => NavigationService.goBack() : undefined}
      />
      <CategoryPage category={key} given={props} />
    </>
  );
}
