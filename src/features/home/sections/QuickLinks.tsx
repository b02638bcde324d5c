/*
 * Lists the plan's offers as rows, with titles chosen by the items' keys. A press reports its
 * events first and then opens the list for that item, or the account page for somebody who
 * represents another person.
 */
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { fetchEvent } from '@/member/links/medcNavEvents';
import { getGuardianStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { NavigationItem } from '@/services/member/configuration';
import { getQuickLinks, OWN_TITLES, ZEROZUZ } from '../partContents';
import type { layouts } from '../screens';
import { useHomeEvents } from '../useHomeEvents';

/** Everything that the plan offers, grouped under a few names. */
export function QuickLinks() {
  const texts = useTexts('dashboard');
  const items = useSelector(getQuickLinks);
  const representsSomebody = useSelector(getGuardianStatus);
  const { navigate } = useModule<typeof layouts.navredesign>();
  const { tell } = useHomeEvents();

  const titleOf = ({ key, title = '' }: NavigationItem) => {
    // An entry here names one of the dashboard's texts and wins over the item's own title. Other
    // items keep theirs, or an empty string if it is missing.
    const own = OWN_TITLES.get(key);
    return own ? texts[own] : title;
  };
  const open = (listData: NavigationItem) => {
    // This item sends an event of its own in addition to the general one below.
    if (listData.key === ZEROZUZ)
      tell({ capability: 'Dashboard', subCapability: 'Zerozuz_Account', subSubCapability: '' });
    tell(fetchEvent(listData.key));
    // The account page isn't told which item was pressed.
    if (representsSomebody) NavigationService.navigate('myAccount', { perRepKey: 'personalRep' });
    else navigate('DashboardList', { listData });
  };
  return (
    <RowCard>
      {items.map(item => (
        <LinkRow key={item.key} bold icon={item.key} title={titleOf(item)} onPress={() => open(item)} />
      ))}
    </RowCard>
  );
}
