import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { SideMenuSection } from '@/services/member/sideMenu';
import { textByKey } from '@/texts/textByKey';
import { colors } from '@/themes/colors';
import { MenuEntry, type MenuEntryProps } from './MenuEntry';

/** Sections that are pages, whether or not the back end says so. */
const PAGES = new Map([['notifications', 'pushNotifications']]);

interface MenuSectionProps extends Omit<MenuEntryProps, 'entry'> {
  section: SideMenuSection;
  panel: { isOpen: boolean; onToggle: () => void };
  /** What the section has beside the back end's entries. */
  above?: ReactNode;
  below?: ReactNode;
}

/** A part of the menu that opens its entries, or a page when it has none. */
export function MenuSection({ section, panel, above, below, ...entryProps }: MenuSectionProps) {
  const { id, name = '', screen, subMenus = [] } = section;
  const title = textByKey(useTexts('hamburgerMenu'), id) || name;
  const page = screen || PAGES.get(id);
  if (!subMenus.length && !page) return null;

  const open = () => {
    entryProps.close();
    if (page) NavigationService.openPages({ name: 'home', params: { routeReset: true } }, { name: page });
  };
  return (
    <View style={styles.section}>
      {subMenus.length ? (
        <CollapsiblePanel title={title} {...panel}>
          <View>
            {above}
            {subMenus.map(entry => (
              <MenuEntry key={entry.id} entry={entry} {...entryProps} />
            ))}
            {below}
          </View>
        </CollapsiblePanel>
      ) : (
        <LinkRow bold title={title} onPress={open} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
  },
});
