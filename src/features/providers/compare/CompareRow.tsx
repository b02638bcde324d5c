import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Column } from './useComparison';

interface CompareRowProps {
  columns: readonly Column[];
  /** Outside cards, the columns must still line up with those inside. */
  isInCard?: boolean;
  role?: 'cell';
  children: (column: Column) => ReactNode;
}

/** One cell for each compared provider. */
export function CompareRow({ columns, isInCard = true, role, children }: CompareRowProps) {
  return (
    <View style={[styles.row, !isInCard && styles.inLine]}>
      {columns.map(column => (
        <View
          key={`${column.provider.providerKey} ${column.provider.providerAddressKey}`}
          role={role}
          style={styles.cell}
        >
          {children(column)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  /** The padding and border of a card. */
  inLine: { paddingHorizontal: 16 },
  cell: { flex: 1, minWidth: 0 },
});
