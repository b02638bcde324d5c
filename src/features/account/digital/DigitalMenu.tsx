/*
 * Builds the digital account menu from three selectors: the visible categories, the keys that wait
 * for the member, and whether the member may only look. The page state comes first from
 * `useMenuState`, and the cards appear inside `PageState`. Each card merges the texts for its key
 * with the plan's own subtitle. A press goes to the tab page if the category has subcategories,
 * and otherwise through `useOpenCategory`.
 */
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { myAccount } from '@/member/account';
import { useAccountRules } from '@/member/account/useAccountRules';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useModule } from '@/navigation/useModule';
import type { AccountCategory } from '@/services/member/account';
import { textByKey } from '@/texts/textByKey';
import { Person } from '../menu/Person';
import { textsOf } from '../menu/textsOf';
import { useOpenCategory } from '../menu/useOpenCategory';
import type { layouts } from '../screens';
import { CategoriesCard } from './CategoriesCard';
import { getDigitalCategories, getWaiting, QUIET } from './categories';

/** Stays in the loading state until it is certain what needs the member's attention. */
function useMenuState() {
  const account = useSelector(myAccount.read);
  const { state, retry } = useAccountRules();
  // Each of these answers can change a card's attention line, so one pending request is enough to
  // hold back the whole list. Otherwise a card could appear without its warning and gain it a
  // moment later.
  const isWaiting =
    account.accountConfigFetching ||
    account.myAccountFetching ||
    account.getEmailFetching ||
    account.optInFetching;
  // Loading outranks whatever `useAccountRules` reports, so an error from the rules is passed on
  // only after the four flags are down. `retry` is the one from the rules.
  return { state: isWaiting ? 'loading' : state, retry } as const;
}

/** The account of the `digital` generation: a card for each category, with what needs the member's attention. */
export default function DigitalMenu() {
  const texts = useTexts('myAccount');
  const { navigate } = useModule<typeof layouts.digital>();
  const open = useOpenCategory();
  const { state, retry } = useMenuState();
  const cards = useSelector(getDigitalCategories);
  const waiting = useSelector(getWaiting);
  const isLooking = useSelector(mayOnlyLook);
  // Picks the warning line in order of urgency. A waiting key wins: `personalInformation` reads
  // the text `personalInformationMenuSubDescription`. Otherwise a key in `QUIET` gets no line, and
  // the remaining keys show the plan's `subDescription`.
  const attentionOf = ({ key, subDescription }: AccountCategory) => {
    if (waiting.includes(key)) return textByKey(texts, `${key}MenuSubDescription`);
    return QUIET.includes(key) ? undefined : subDescription;
  };
  return (
    <>
      <AppHeader title="myAccount" />
      <Screen>
        <Person />
        <PageState state={partState(state, cards[0])} onRetry={retry}>
          {cards.map(category => {
            const { title, note } = textsOf(texts, category.key);
            return (
              <CategoriesCard
                key={category.key}
                header={title}
                headerDesc={isLooking ? undefined : note}
                subHeader={attentionOf(category)}
                icon={category.icon}
                onPress={() =>
                  category.children?.length
                    ? navigate('tabView', { data: category.children, parentLabel: title })
                    : open(category, title)
                }
              />
            );
          })}
        </PageState>
      </Screen>
    </>
  );
}
