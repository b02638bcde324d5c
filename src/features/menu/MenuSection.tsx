import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { useTexts } from '@/member/texts';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import type { SideMenuSection } from '@/services/member/sideMenu';
import { textByKey } from '@/texts/textByKey';
import { colors } from '@/themes/colors';
import { MenuEntry, type MenuEntryProps } from './MenuEntry';

/** The menu itself contains this page's list. */
const SHOWN_HERE = 'pushNotifications';

interface MenuSectionProps extends Omit<MenuEntryProps, 'entry'> {
  section: SideMenuSection;
  panel: { isOpen: boolean; onToggle: () => void };
  /** Content in addition to the back end's entries. */
  above?: ReactNode;
  below?: ReactNode;
}

/** A section of the menu, which expands or opens a page. */
export function MenuSection({ section, panel, above, below, ...entryProps }: MenuSectionProps) {
  const { id, name = '', screen, subMenus = [] } = section;
  const title = textByKey(useTexts('hamburgerMenu'), id) || name;
  const page = screen === SHOWN_HERE ? undefined : screen;
  if (!page && !subMenus.length && !below) return null;

  const open = (name: string) => {
    entryProps.close();
    NavigationService.openPages({ name: 'home', params: { routeReset: true } }, linkedPage(name));
  };
  return (
    <View style={styles.section}>
      {page ? (
        <LinkRow bold title={title} onPress={() => open(page)} />
      ) : (
        <CollapsiblePanel title={title} {...panel}>
          <View>
            {above}
            {subMenus.map(entry => (
              <MenuEntry key={entry.id} entry={entry} {...entryProps} />
            ))}
            {below}
          </View>
        </CollapsiblePanel>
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
