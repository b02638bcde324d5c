import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { CompareRow } from './CompareRow';
import type { Column } from './useComparison';

export type ComparedLines = readonly (string | null | undefined)[] | null | undefined;

interface ComparedValuesProps {
  columns: readonly Column[];
  linesOf: (column: Column) => ComparedLines;
}

/** Values that are the same for all providers are less prominent, so that differences stand out. */
export function ComparedValues({ columns, linesOf }: ComparedValuesProps) {
  const { notApplicable } = useTexts('providerSearch');
  const shown = (column: Column) => {
    const known = linesOf(column)?.filter(line => typeof line === 'string' && line !== '') ?? [];
    return known.length ? known : [notApplicable];
  };
  const all = columns.map(shown);
  const isShared = (line: string | null | undefined) => all.every(lines => lines.includes(line));
  return (
    <CompareRow columns={columns}>
      {column =>
        shown(column).map(line => (
          <AppText
            key={line}
            variant={isShared(line) ? 'small' : 'smallBold'}
            color={isShared(line) ? colors.labelSecondary : undefined}
          >
            {line}
          </AppText>
        ))
      }
    </CompareRow>
  );
}
