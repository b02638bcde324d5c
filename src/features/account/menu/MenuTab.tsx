/*
 * Fills the account tab with the person, the list of categories and a planning card. The
 * categories wait on the account rules through `PageState`, while the person and the planning card
 * sit outside it and don't depend on that state.
 */
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { myAccount } from '@/member/account';
import { useAccountRules } from '@/member/account/useAccountRules';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { CategoryRows } from './CategoryRows';
import { Person } from './Person';
import { getShownCategories } from './shownCategories';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };
const PAGE = { capability: 'DASHBOARD', subCapability: 'MY_ACCOUNT' };

/** The member's name and details, and everything that they can manage themselves. */
export function MenuTab() {
  const { state, retry } = useAccountRules();
  const categories = useSelector(getShownCategories);
  // The planning card takes the last entry of this answer. A missing answer or an empty list
  // yields undefined, and the category list isn't held up by it.
  const { answer } = useAnswer(myAccount, myAccount.calls.getAccountAgeInContent, CONTENT, {
    takesHeld: true,
  });
  return (
    <Screen>
      <Person />
      <PageState state={partState(state, categories[0])} onRetry={retry}>
        <CategoryRows categories={categories} />
      </PageState>
      <PlanningCenterCard data={answer?.data?.at(-1)?.body?.child} page={PAGE} type="account" />
    </Screen>
  );
}
