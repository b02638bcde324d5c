import { useSelector, useStore } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData, getNavigationKey } from '@/member/links/navigationKeys';
import { useTexts } from '@/member/texts';
import { hasRouteLostCover } from '@/module/lostCover';
import { NavigationService } from '@/navigation/NavigationService';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { NavigationItem } from '@/services/member/configuration';
import { settings } from '@/session/settings';
import { textByKey } from '@/texts/textByKey';
import { isPellar } from '@/themes/brand';
import type { layouts } from '../screens';
import { ClaimsFilm } from './ClaimsFilm';
import { exitOf } from './exitOf';
import { showCLP } from './showCLP';
import { useTellDestination } from './useTellDestination';

/** Turns "id-card", "Id card" and "IdCard" into "idCard". */
const camelCase = (key: string) =>
  key
    .replace(/[^a-z0-9]+(.)?/gi, (_gap, next = '') => next.toUpperCase())
    .replace(/^./, first => first.toLowerCase());

/** The pages behind one of the home's quick links, with a tab for each group. */
export default function DashboardList({ listData }: { listData: NavigationItem }) {
  const texts = useTexts('dashboard');
  const rewards = useTexts('rewards');
  const language = useSelector((root: object) => settings.read(root).languagePreference);
  const { getState } = useStore<object>();
  const navigation = useSelector(getNavigationData);
  const hasCarePlan = useSelector(showCLP);
  const { navigate } = useModule<typeof layouts.navredesign>();
  const goToPage = useGoToPage();
  const tell = useTellDestination();

  const isOffered = ({ key }: NavigationItem) => {
    const route = getNavigationKey(navigation, key)?.navKey;
    return (hasCarePlan || route !== 'careLaunchpad') && !hasRouteLostCover(getState(), route);
  };
  const groups = (listData.subNav ?? []).map(group => ({
    ...group,
    subNav: group.subNav?.filter(isOffered),
    title: group.key === 'myZerozuz' ? texts.myZerozuzSubHeader : (group.title ?? ''),
  }));
  const [chosen, choose] = useKeptState('group', groups[0]?.key ?? '');
  const group = groups.find(({ key }) => key === chosen);
  const partners = [rewards.onlife || 'Onlife', rewards.vaska365 || 'Vaska365'];

  const open = (entry: NavigationItem, title: string) => {
    tell.entry(entry, title);
    const exit = exitOf(entry, { language, isPellar, partners });
    switch (exit.by) {
      case 'router':
        return goToPage({ on: 'link', key: exit.key, type: exit.type, screen: exit.screen });
      case 'webPage':
        return NavigationService.navigate('WebViewPage', { responseURL: exit.address });
      case 'partnerDisclaimer':
        tell.partner(exit.link, exit.partner);
        return navigate('ThirdPartyDisclaimer', { link: exit.link });
      case 'disclaimer':
        return navigate('Disclaimer', { link: exit.link, partner: exit.partner, navKey: entry.key });
    }
  };
  return (
    <>
      <AppHeader text={listData.title ?? ''} />
      <Screen>
        {groups.length > 1 ? (
          <Tabs
            items={groups}
            selected={chosen}
            onSelect={(key, position) => {
              choose(key);
              tell.group(groups[position]?.title ?? '');
            }}
          />
        ) : null}
        <RowCard>
          {group?.subNav?.map(entry => {
            const title = entry.key === 'virtualZerozuz' ? texts.virtualZerozuz : (entry.title ?? '');
            return (
              <LinkRow
                key={entry.key}
                bold
                title={title}
                note={textByKey(texts, `${camelCase(entry.key)}Desc`)}
                onPress={() => open(entry, title)}
              />
            );
          })}
        </RowCard>
        {group?.subNav?.some(({ key }) => key === 'claims') ? <ClaimsFilm /> : null}
      </Screen>
    </>
  );
}
