import { useState } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { AccountCategory } from '@/services/member/account';
import { textsOf } from '../menu/textsOf';
import { CategoryPage } from './CategoryPage';
import { HeaderBack } from './HeaderBack';

interface AccountDetailPagesProps {
  /** The category to show. Its rights and subcategories come from the member's configuration. */
  data?: AccountCategory;
  /** The parent category, whose name is the page's title if it has none of its own. */
  parentLabel?: string;
  comingFromMessageCenter?: boolean;
  /** The question that is open from the start. */
  asked?: string;
}

/** The page of one category of the account's menu. */
export default function AccountDetailPages(props: AccountDetailPagesProps) {
  const { data, parentLabel = '', comingFromMessageCenter } = props;
  const texts = useTexts('myAccount');
  const key = data?.key ?? '';
  const [step, setStep] = useState<{ goBack?: () => void }>({});
  return (
    <>
      <AppHeader
        text={textsOf(texts, key).title || parentLabel}
        onBack={step.goBack ?? (comingFromMessageCenter ? () => NavigationService.goBack() : undefined)}
      />
      <HeaderBack value={setStep}>
        <CategoryPage category={key} given={props} />
      </HeaderBack>
    </>
  );
}
