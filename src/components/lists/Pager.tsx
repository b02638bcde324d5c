/*
 * Draws a row of arrows and page numbers, or a short text in compact mode, and reports the wanted
 * page through `onPage`. It stores no page: the row changes only when the caller passes a new one.
 * An ellipsis goes wherever two neighbouring numbers differ by more than one. When the pages turn
 * around, going back from page 1 gives 0, which falls through to the last page, and going on from
 * the last gives remainder 0 plus 1, the first.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Fragment } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { IconButton } from '../buttons/IconButton';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';

interface PagerProps {
  /** Starts at 1. */
  page: number;
  pageCount: number;
  onPage: (page: number) => void;
  /** "Page 2 of 7" instead of a row of numbers. */
  compact?: boolean;
  /** The last page is followed by the first. */
  turnsAround?: boolean;
  /** What it belongs to, if a page has several. */
  of?: string;
}

/** As many as fit next to each other on a phone. */
const MOST = 5;

/** The first and last page, and those around the current one. */
function pagesToOffer(page: number, count: number) {
  // Kept between 2 and `count - 1`, so that both neighbours exist: on page 1 of 10 it is 2, and on
  // page 10 it is 9.
  const middle = Math.min(Math.max(page, 2), count - 1);
  // Must stay in ascending order, because the ellipses are found by comparing each number with the
  // one before. Duplicates can occur near the ends: page 1 of 10 gives 1, 1, 2, 3, 10.
  const offered = [1, middle - 1, middle, middle + 1, count];
  // The `Set` keeps the order and drops duplicates, which would otherwise become repeated React
  // keys. Page 6 of 10 gives 1, 5, 6, 7, 10, with gaps before 5 and 10. Up to five pages are all
  // listed.
  return count > MOST ? [...new Set(offered)] : Array.from({ length: count }, (_, position) => position + 1);
}

/** Moves through the pages of a list. For a single page, nothing is drawn. */
export function Pager(props: PagerProps) {
  const { page, pageCount, onPage, compact = false, turnsAround = false, of: subject } = props;
  const words = useWords();
  const labelOf = (way: string) => (subject ? `${way}: ${subject}` : way);
  if (pageCount < 2) return null;
  const pages = pagesToOffer(page, pageCount);
  return (
    <View style={styles.row}>
      {page > 1 || turnsAround ? (
        <IconButton
          icon={ChevronLeft}
          label={labelOf(words.previous)}
          onPress={() => onPage(page - 1 || pageCount)}
        />
      ) : null}
      {compact ? (
        <AppText variant="note">{words.page(page, pageCount)}</AppText>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.strip}
        >
          {pages.map((number, position) => (
            <Fragment key={number}>
              {number - 1 > (pages[position - 1] ?? 0) ? (
                <AppText aria-hidden style={styles.gap}>
                  …
                </AppText>
              ) : null}
              <Pressable
                role="button"
                aria-label={words.page(number, pageCount)}
                accessibilityState={{ selected: number === page }}
                {...{ 'aria-current': number === page ? 'page' : undefined }}
                onPress={() => onPage(number)}
                style={[styles.page, number === page && styles.current]}
              >
                <AppText variant={number === page ? 'bodyBold' : 'body'} color={colors.hyperlinkPrimary}>
                  {number}
                </AppText>
              </Pressable>
            </Fragment>
          ))}
        </ScrollView>
      )}
      {page < pageCount || turnsAround ? (
        <IconButton
          icon={ChevronRight}
          label={labelOf(words.next)}
          onPress={() => onPage((page % pageCount) + 1)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  strip: { flexGrow: 0, flexShrink: 1 },
  page: { minWidth: touchSize, minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
  gap: { alignSelf: 'center' },
  current: { borderBottomWidth: 2, borderBottomColor: colors.hyperlinkPrimary },
});
