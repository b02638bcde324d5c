import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { CompareRow } from './CompareRow';
import type { Column } from './useComparison';

interface ComparedRowProps {
  columns: readonly Column[];
  title: string;
  isQuiet?: boolean;
  /** What the cell says. Phones' screen readers know no tables, so they read a whole row with the providers' names. */
  linesOf: (column: Column) => readonly string[];
  children: (column: Column) => ReactNode;
}

/** One fact about all providers, as a row of the table. */
export function ComparedRow({ columns, title, isQuiet, linesOf, children }: ComparedRowProps) {
  const cells = columns.map(column => `${column.provider.displayName}: ${linesOf(column).join(', ')}`);
  return (
    <View role="row" accessible aria-label={[title, ...cells].join('. ')}>
      <View role="rowheader">
        <AppText variant={isQuiet ? 'note' : 'smallBold'}>{title}</AppText>
      </View>
      <CompareRow columns={columns} role="cell">
        {children}
      </CompareRow>
    </View>
  );
}
