import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { PageShape } from '@/components/page/PageShape';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useHasShortLines } from '@/components/text/useHasShortLines';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { kindIcon } from './kindIcons';
import { useKindName } from './useKindName';

/** A kind of care, by the back end's names. */
export interface KindTile {
  triageCategoryType?: string;
  categoryName?: string;
  label?: string;
  /** `label` is used as the name. */
  temp?: boolean;
  /** Opens more options on this page. */
  availableOptions?: boolean;
}

interface TileListProps<Tile extends KindTile> {
  /** Null if the list couldn't be loaded. */
  listData: readonly Tile[] | null;
  /** The tile is disabled while the promise that this returns is pending. */
  handleLink: (tile: Tile, index: number) => unknown;
  selectedIndex?: number;
  /** Set if every tile leads to another page. */
  showArrow?: boolean;
  /** On tablets, the tiles fill the left column first, then the right one. */
  isTabletSOS?: boolean;
  disclaimerContent?: string;
}

/** Kinds of care as tiles, in one column on phones and two on tablets. */
export function TileList<Tile extends KindTile>(props: TileListProps<Tile>) {
  const { listData, handleLink, selectedIndex, showArrow = false, isTabletSOS, disclaimerContent } = props;
  const { noData } = useTexts('general');
  const nameOf = useKindName();
  const isWide = useIsWide();
  const hasShortLines = useHasShortLines();
  const inColumns = isWide && isTabletSOS;

  const tiles = (listData ?? []).map((tile, index) => {
    const kind = tile.triageCategoryType || tile.categoryName;
    return (
      <PressableLink
        key={`${kind} ${tile.label}`}
        aria-current={selectedIndex === index || undefined}
        onPress={() => handleLink(tile, index)}
        style={({ pressed }) => [
          styles.tile,
          isWide && !inColumns && styles.half,
          selectedIndex === index && styles.chosen,
          pressed && styles.pressed,
        ]}
      >
        {hasShortLines ? null : (
          <View style={styles.sign}>
            <Icon of={kindIcon(kind)} size={26} color={colors.iconPrimary} />
          </View>
        )}
        <AppText variant="bodyBold" style={styles.name}>
          {nameOf(tile)}
        </AppText>
        {showArrow || !tile.availableOptions ? (
          <Icon of={ChevronRight} size={18} color={colors.iconSecondary} />
        ) : null}
      </PressableLink>
    );
  });
  const middle = Math.ceil(tiles.length / 2);
  return (
    <>
      {listData ? null : <AppText>{noData}</AppText>}
      {inColumns ? (
        <View style={styles.tiles}>
          <View style={styles.column}>{tiles.slice(0, middle)}</View>
          <View style={styles.column}>{tiles.slice(middle)}</View>
        </View>
      ) : (
        <View style={styles.tiles}>{tiles}</View>
      )}
      {disclaimerContent ? <AppText variant="note">{disclaimerContent}</AppText> : null}
    </>
  );
}

const gap = 10;
const height = 60;

/** A placeholder the size of this many tiles, while they are loading. */
export function TileShape({ tiles }: { tiles: number }) {
  const rows = useIsWide() ? Math.ceil(tiles / 2) : tiles;
  return (
    <View style={{ height: rows * (height + gap) - gap, overflow: 'hidden' }}>
      <PageShape cards={rows} />
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: gap },
  column: { width: '49.2%', gap },
  tile: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height,
    paddingRight: 15,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  half: { width: '49.2%' },
  chosen: { borderColor: colors.core3Standard },
  pressed: { opacity: 0.5 },
  sign: {
    width: '22%',
    maxWidth: 90,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: colors.borderPrimary,
    backgroundColor: '#FAF9F7',
  },
  name: { flex: 1, paddingHorizontal: 15, paddingVertical: 10 },
});
