/*
 * Shows the tabs below a provider's main facts and the page of the selected one. The tab is kept
 * state, and choosing one reports the change, stores it and then has useRoomBelow make room. That
 * hook's props sit on the view around the tabs, and its toTop goes to the cost page for new costs.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { type CostTriage, useWantedEvent } from '@/care/useFindCareEvent';
import { Tabs } from '@/components/cards/Tabs';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { CostTab } from '../cost/CostTab';
import { getCostFlow } from '../selectors';
import { About } from './About';
import { Locations } from './Locations';
import { Plans } from './Plans';
import type { ProviderFactsShown } from './ProviderPage';
import { ReviewsTab } from './ReviewsTab';
import { useRoomBelow } from './useRoomBelow';

/**
 * The keys double as tab identifiers and as the keys of the tab titles in the texts, so renaming
 * one affects both.
 */
const EVENTS = {
  about: 'ABOUT_TAB',
  cost: 'COST_TAB',
  locations: 'LOCATION_TAB',
  reviews: 'REVIEWS_TAB',
  plansAccepted: 'PLANS_ACCEPTED_TAB',
} as const;

type Tab = keyof typeof EVENTS;

interface DetailTabsProps extends ProviderFactsShown {
  costTriageValue?: CostTriage;
}

/** All other facts about a provider. Outside the plan's state, only those from the search are known. */
export function DetailTabs(props: DetailTabsProps) {
  const { provider, isOOS, costs, rating, costTriageValue, onPrograms } = props;
  const texts = useTexts('providerSearch');
  // The default applies only until a tab is kept. It's 'cost' out of state because there is no
  // 'about' tab there.
  const [tab, setTab] = useKeptState<Tab>('tab', isOOS ? 'cost' : 'about');
  const tell = useWantedEvent(costTriageValue);
  const costFlow = useSelector(getCostFlow);
  const room = useRoomBelow();
  const all: readonly Tab[] = isOOS
    ? ['cost', 'locations']
    : ['about', 'cost', 'locations', 'reviews', 'plansAccepted'];
  // Once the plan has ended, useCosts requests no prices, so the cost tab is left out.
  const tabs = all.filter(key => key !== 'cost' || costs.network.is !== 'planEnded');

  const choose = (key: Tab) => {
    sendEvent('provider detail scenario', 'changed tab', 'Tab navigator');
    const priced = isOOS ? 'FIND_CARE_DETAILS_OOS' : 'FIND_CARE_DETAILS';
    // In the triage flow, choosing reviews tells FIND_CARE_DETAILS with REVIEWS_TAB. In any other
    // flow the first name is FIND_CARE_DETAILS_NO_COST, also out of state.
    tell(costFlow === 'triage' ? priced : 'FIND_CARE_DETAILS_NO_COST', EVENTS[key]);
    setTab(key);
    room.makeRoom();
  };
  // These are functions so that only the selected page is created and mounted.
  const pages = {
    about: () => <About provider={provider} onPrograms={onPrograms} />,
    cost: () => (
      <CostTab
        provider={provider}
        isOOS={isOOS}
        costs={costs}
        costTriageValue={costTriageValue}
        onNewCost={room.toTop}
      />
    ),
    locations: () => <Locations provider={provider} />,
    reviews: () => <ReviewsTab provider={provider} rating={rating} />,
    plansAccepted: () => <Plans provider={provider} />,
  };
  return (
    <>
      <View {...room.props}>
        <Tabs items={tabs.map(key => ({ key, title: texts[key] }))} selected={tab} onSelect={choose} />
      </View>
      {pages[tab]()}
    </>
  );
}
