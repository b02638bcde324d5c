/*
 * Lays out the shortcuts from the store as tiles, four to a line on wide screens and two
 * otherwise. A tile's title also serves as the label when it is opened.
 */
import { useSelector } from 'react-redux';
import { Tile } from '@/components/cards/Tile';
import { TileGrid } from '@/components/cards/TileGrid';
import { useIsWide } from '@/components/page/useIsWide';
import { useGoToPage } from '@/links/useGoToPage';
import type { MainShortcut } from '@/member/links/shortcuts';
import { useTexts } from '@/member/texts';
import { getShortcuts } from '../partContents';
import { shortcutTitle } from '../shortcutNames';
import { useFollowLink } from '../useFollowLink';

/** Links to the pages that members open most. */
export function Shortcuts() {
  const texts = useTexts('dashboard');
  const shortcuts = useSelector(getShortcuts);
  const goToPage = useGoToPage();
  const followLink = useFollowLink();
  const isWide = useIsWide();

  const open = ({ key, type, link, disclaimer }: MainShortcut, label: string) => {
    // A disclaimer decides first, even for type 'link': followLink then gets the link field and
    // not the key. Otherwise type 'link' goes by its key and other types by their link, or by an
    // empty key if that is missing.
    if (disclaimer) followLink(link, label);
    else goToPage({ on: 'link', key: (type === 'link' ? key : link) ?? '', type, event: { label } });
  };
  return (
    <TileGrid perLine={isWide ? 4 : 2} narrowest={130}>
      {shortcuts.map(shortcut => {
        const title = shortcutTitle(shortcut, texts);
        return (
          <Tile
            key={shortcut.key}
            destination={shortcut.key}
            title={title}
            onPress={() => open(shortcut, title)}
          />
        );
      })}
    </TileGrid>
  );
}
