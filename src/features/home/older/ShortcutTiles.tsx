import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HorizontalPager } from '@/components/cards/HorizontalPager';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Tile } from '@/components/cards/Tile';
import { TileGrid } from '@/components/cards/TileGrid';
import { useLinkOut } from '@/links/useLinkOut';
import { dashboard } from '@/member/dashboard';
import type { MainShortcut } from '@/member/links/shortcuts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { getShortcuts } from '../partContents';
import type { layouts } from '../screens';
import { shortcutTitle } from '../shortcutNames';
import { CountMark } from './CountMark';
import { ringOf } from './rings';
import { pagesOf } from './shortcutPages';
import { useFrogWords } from './useOlderWords';
import { usePerLine } from './usePerLine';

/** The two older homes with shortcuts share these tiles, but with different options. */
const RULES = {
  frog: { face: 'sign', onPhone: 3, narrowest: 95, isPaged: true, isDecorated: true, isEditable: true },
  pellar: { face: 'plain', onPhone: 4, narrowest: 80, isPaged: false, isDecorated: false, isEditable: false },
} as const;

export function ShortcutTiles({ home }: { home: keyof typeof RULES }) {
  const { face, onPhone, narrowest, isPaged, isDecorated, isEditable } = RULES[home];
  const texts = useTexts('dashboard');
  const words = useFrogWords();
  const shortcuts = useSelector(getShortcuts);
  const news = useSelector((root: object) => dashboard.read(root).badgesSuccess);
  const perLine = usePerLine(onPhone);
  const pages = isPaged ? pagesOf(shortcuts, perLine) : [shortcuts];
  const { navigate } = useModule<typeof layouts.frog>();
  const { goToPage, terms } = useLinkOut(home);

  const tiles = (page: readonly MainShortcut[]) => (
    <TileGrid perLine={perLine} narrowest={narrowest}>
      {page.map(shortcut => (
        <Tile
          key={shortcut.key}
          face={face}
          ring={isDecorated ? ringOf(shortcut.key) : undefined}
          destination={shortcut.key}
          title={shortcutTitle(shortcut, texts)}
          onPress={() => goToPage({ on: 'shortcut', shortcut, home })}
        >
          {isDecorated ? <CountMark count={news?.[shortcut.key ?? '']} /> : null}
        </Tile>
      ))}
    </TileGrid>
  );
  const edit = { title: texts.manageShortcuts, onPress: () => navigate('addEditShortcuts') };
  return (
    <View style={styles.section}>
      <SectionHeading title={words.yourShortcuts} link={isEditable ? edit : undefined} />
      {pages.length > 1 ? (
        <HorizontalPager
          key={`${perLine} ${shortcuts.length}`}
          items={pages}
          keyOf={([first]) => first?.key ?? ''}
          renderPage={tiles}
        />
      ) : (
        tiles(pages.flat())
      )}
      {terms}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10 } });
