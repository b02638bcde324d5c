import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { ComparedRow } from './ComparedRow';
import type { Column } from './useComparison';

export type ComparedLines = readonly (string | null | undefined)[] | null | undefined;

interface ComparedValuesProps {
  columns: readonly Column[];
  title: string;
  linesOf: (column: Column) => ComparedLines;
}

/** Values that are the same for all providers are less prominent, so that differences stand out. */
export function ComparedValues({ columns, title, linesOf }: ComparedValuesProps) {
  const { notApplicable = '' } = useTexts('providerSearch');
  const shown = (column: Column) => {
    const known = linesOf(column)?.flatMap(line => line || []) ?? [];
    return known.length ? known : [notApplicable];
  };
  const all = columns.map(shown);
  const isShared = (line: string) => all.every(lines => lines.includes(line));
  return (
    <ComparedRow columns={columns} title={title} linesOf={shown}>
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
    </ComparedRow>
  );
}
