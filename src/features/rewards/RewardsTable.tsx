/*
 * Draws rewards in one of two layouts that take the same columns and rows. `RewardsTable` deals
 * with the empty case, picks the layout by the width of the page and wraps it in a
 * `RecordingMark`. Cells belong to columns by position alone, so the cells of a row must be in the
 * order of `columns`.
 */
import { StyleSheet, View } from 'react-native';
import { Card, RowCard } from '@/components/cards/Card';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { RecordingMark } from '@/components/text/RecordingMark';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface TableRow {
  icon?: Drawing;
  /** One for each column. */
  cells: readonly string[];
}

interface RewardsTableProps {
  /**
   * These texts also serve as React keys, so they must differ from each other.
   */
  columns: readonly string[];
  rows: readonly TableRow[];
  /** The text if there are no rows. */
  empty: string;
  recording?: 'masked' | 'leftOut';
}

/** Earned or redeemed rewards, as a table or, if there's no room for columns, as one paragraph per row. */
export function RewardsTable({ columns, rows, empty, recording = 'masked' }: RewardsTableProps) {
  const isWide = useIsWide();
  // Returned before the `RecordingMark`, which therefore covers rows but not the text for an empty
  // list.
  if (!rows.length)
    return (
      <Card>
        <AppText variant="note">{empty}</AppText>
      </Card>
    );
  // Both layouts are defined outside this component, so React keeps the rows mounted between
  // renders as long as the width calls for the same one.
  const Rows = isWide ? WideRows : NarrowRows;
  return (
    <RecordingMark as={recording}>
      <Rows columns={columns} rows={rows} />
    </RecordingMark>
  );
}

type RowsProps = Pick<RewardsTableProps, 'columns' | 'rows'>;

/**
 * The first cell becomes the heading, and the others follow with their column's name. Since the
 * first is split off, `others[0]` belongs to `columns[1]`, hence the `+ 1`. With the columns Date,
 * Reward and Amount, the cells 'May 2', '' and '$10' read 'May 2' and 'Amount: $10', as an empty
 * cell gets no line. `accessible` makes each entry one element for screen readers.
 */
const NarrowRows = ({ columns, rows }: RowsProps) => (
  <RowCard>
    {rows.map(({ icon, cells: [name, ...others] }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two rows may be identical
      <View key={place} accessible style={styles.entry}>
        {icon ? <Icon of={icon} size={22} color={colors.iconPrimary} /> : null}
        <View style={styles.texts}>
          <AppText variant="bodyBold">{name}</AppText>
          {others.map((cell, column) =>
            cell ? (
              <AppText key={columns[column + 1]} variant="note">
                {columns[column + 1]}: {cell}
              </AppText>
            ) : null,
          )}
        </View>
      </View>
    ))}
  </RowCard>
);

/**
 * An empty cell keeps its place here, or the cells after it would move under the wrong heading.
 * Head and rows use the same flex values, so their columns line up: with three columns, the first
 * gets 2 of 4 parts, gaps aside.
 */
const WideRows = ({ columns, rows }: RowsProps) => (
  <Card style={styles.table}>
    <View role="table">
      <View role="row" style={[styles.row, styles.head]}>
        {columns.map((column, place) => (
          <View key={column} role="columnheader" style={place ? styles.cell : styles.first}>
            <AppText variant="smallBold">{column}</AppText>
          </View>
        ))}
      </View>
      {rows.map(({ icon, cells }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two rows may be identical
        <View key={position} role="row" style={styles.row}>
          {cells.map((cell, place) => (
            <View key={columns[place]} role="cell" style={place ? styles.cell : styles.first}>
              {icon && !place ? <Icon of={icon} size={22} color={colors.iconPrimary} /> : null}
              <AppText style={styles.texts}>{cell}</AppText>
            </View>
          ))}
        </View>
      ))}
    </View>
  </Card>
);

/**
 * In a style list, later entries win, so `head` has to follow `row` to remove the line above the
 * headings.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  texts: { flex: 1 },
  table: { paddingVertical: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 52,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
  head: { borderTopWidth: 0 },
  first: { flex: 2, flexDirection: 'row', alignItems: 'center', gap: 12 },
  cell: { flex: 1 },
});
