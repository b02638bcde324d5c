import { View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import { hasDeviceSettings, openDeviceSettings } from '@/native/device/deviceSettings';
import { NavigationService } from '@/navigation/NavigationService';
import type { SideMenuEntry } from '@/services/member/sideMenu';
import { textByKey } from '@/texts/textByKey';
import { kindOf } from './entryKinds';
import { LanguageRow } from './LanguageRow';

export interface MenuEntryProps {
  entry: SideMenuEntry;
  /** Closes the menu when the member has chosen a page. */
  close: () => void;
  askForTerms: (entry: SideMenuEntry) => void;
}

/** A row in the menu. Entries without a text in the app are hidden. */
export function MenuEntry({ entry, close, askForTerms }: MenuEntryProps) {
  const goToPage = useGoToPage();
  const title = textByKey(useTexts('hamburgerMenu'), entry.id);
  const what = kindOf(entry);
  if (what.kind === 'language') return <LanguageRow language={what.language} onChanged={close} />;
  if (!title || what.kind === 'none') return null;
  const row = (go: () => void) => <LinkRow title={title} icon={entry.icon} onPress={go} />;
  const leave = (go: () => void) =>
    row(() => {
      close();
      go();
    });
  switch (what.kind) {
    case 'deviceSettings':
      return hasDeviceSettings ? row(() => openDeviceSettings(what.page)) : null;
    case 'list':
      return (
        <CollapsiblePanel title={title}>
          <View>
            {what.entries.map(inner => (
              <MenuEntry key={inner.id} entry={inner} close={close} askForTerms={askForTerms} />
            ))}
          </View>
        </CollapsiblePanel>
      );
    case 'site':
      return what.needsTerms
        ? row(() => askForTerms(entry))
        : leave(() => NavigationService.navigate('WebViewPage', { responseURL: what.address }));
    case 'page':
      return leave(() =>
        entry.id === '3rdPartyApps'
          ? NavigationService.navigate('SupportScreen', { layout: 'frog', screen: 'thirdPartyApps' })
          : goToPage({ on: 'menu', key: what.key }),
      );
  }
}
