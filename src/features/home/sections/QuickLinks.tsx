import { useSelector } from 'react-redux';
import { RowCard } from '@/components/Card';
import { LinkRow } from '@/components/LinkRow';
import { useModule } from '@/framework/module/useModule';
import { NavigationService } from '@/navigation/NavigationService';
import type { NavigationItem } from '@/services/member/configuration';
import { isPersonalRepresentative } from '@/session/contracts';
import { fetchEvent } from '@/session/medcNavEvents';
import { useTexts } from '@/session/texts';
import { getQuickLinks } from '../parts';
import { useHomeEvents } from '../useHomeEvents';

const ZEROZUZ = 'myZerozuz';

/** Links that the app adds to those of the back end. */
const OWN_TITLES = new Map<string, 'myZerozuz' | 'thirdPartySharing'>([
  [ZEROZUZ, 'myZerozuz'],
  ['ThirdParty', 'thirdPartySharing'],
]);

/** Everything that the plan offers, behind a few names. */
export function QuickLinks() {
  const texts = useTexts('dashboard');
  const items = useSelector(getQuickLinks);
  const representsSomebody = useSelector(isPersonalRepresentative);
  const { navigate } = useModule();
  const { tell } = useHomeEvents();

  const titleOf = ({ key, title = '' }: NavigationItem) => {
    const own = OWN_TITLES.get(key);
    return own ? texts[own] : title;
  };
  const open = (listData: NavigationItem) => {
    if (listData.key === ZEROZUZ)
      tell({ capability: 'Dashboard', subCapability: 'Zerozuz_Account', subSubCapability: '' });
    tell(fetchEvent(listData.key));
    if (representsSomebody) NavigationService.open('myAccount', { perRepKey: 'personalRep' });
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
