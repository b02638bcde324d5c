import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { MainShortcut } from '@/session/shortcuts';
import { useTexts } from '@/session/texts';
import { useGoToPage } from '../callToAction/useGoToPage';
import { getShortcuts } from '../parts';
import { springboardNavMapping } from '../springboardNavMapping';
import { useFollowLink } from '../useFollowLink';
import { Tile } from './Tile';

/** The drawings of destinations are named like their keys, with a capital. */
const drawingOf = (key: string) => key.slice(0, 1).toUpperCase() + key.slice(1);

/** What members open most, one press away. */
export function Shortcuts() {
  const texts = useTexts('dashboard');
  const shortcuts = useSelector(getShortcuts);
  const goToPage = useGoToPage();
  const followLink = useFollowLink();

  const open = ({ key, type, link, disclaimer }: MainShortcut, label: string) => {
    if (disclaimer) followLink(link, label);
    else goToPage({ on: 'link', key: (type === 'link' ? key : link) ?? '', type, event: { label } });
  };
  return (
    <View style={styles.tiles}>
      {shortcuts.map(shortcut => {
        const text = springboardNavMapping.get(shortcut.key);
        const title = (text && texts[text]) || shortcut.title;
        return (
          <Tile
            key={shortcut.key}
            icon={drawingOf(shortcut.key ?? '')}
            title={title}
            onPress={() => open(shortcut, title)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
