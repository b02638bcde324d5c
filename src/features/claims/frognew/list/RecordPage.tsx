/*
 * Draws one page of records as cards, with a line above that tells which records are visible and
 * offers the export, and a pager below. The position of the page comes from the view's question
 * and the number of records from the answer; together they feed the count, the export and the
 * pager. Turning the page only tells the view, so new records arrive through the page prop.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { Pager } from '@/components/Pager';
import { useModule } from '@/framework/module/useModule';
import { sendEvent } from '@/services/analytics';
import type { Page } from '@/services/member/page';
import { useTexts } from '@/session/texts';
import { ExportLink } from '../../list/ExportLink';
import { RecordCard } from '../../list/RecordCard';
import type { ListVariant } from './ListVariant';
import { pageCountOf, pageOf } from './question';
import type { useListView } from './useListView';

/** From this width on two cards stand side by side. */
const wide = 700;

interface RecordPageProps<Item extends { id: string }> {
  page: Page<Item>;
  variant: ListVariant<Item>;
  view: ReturnType<typeof useListView>;
}

/** The records on show, how many there are in all, and the way to the others. */
export function RecordPage<Item extends { id: string }>({ page, variant, view }: RecordPageProps<Item>) {
  const texts = useTexts(variant.name);
  const { navigate } = useModule();
  const isWide = useWindowDimensions().width >= wide;
  // The range starts at 0, but people count from 1. With first = 10, ten records on the page and a
  // total of 1234, the texts get 11, 20 and 1,234.
  const [first] = view.question.range;
  // Without a total in the answer, the records of this page are taken for all there are, and the
  // pager and the export then go by that number. A total of 0 is kept.
  const total = page.totalNoOfRecords ?? page.data.length;
  const figure = (number: number) => number.toLocaleString('en-US');
  const count = texts.count
    .replace('[from]', figure(first + 1))
    .replace('[to]', figure(first + page.data.length))
    .replace('[total]', figure(total));

  const turnTo = (number: number) => {
    // The event is a list of arguments, and variants without one turn the page uncounted.
    if (variant.pageEvent) sendEvent(...variant.pageEvent);
    view.turnTo(number);
  };
  return (
    <>
      <View style={styles.line}>
        <AppText variant="note" role="status" aria-live="polite">
          {total === 1 ? texts.countOfOne : count}
        </AppText>
        <ExportLink file={variant.file} question={view.exported(total)} />
      </View>
      <View style={styles.cards}>
        {page.data.map(item => (
          <View key={item.id} style={isWide ? styles.half : styles.whole}>
            <RecordCard
              summary={variant.summaryOf(item)}
              onPress={() => navigate(...variant.detailsOf(item.id))}
            />
          </View>
        ))}
      </View>
      <Pager page={pageOf(view.question)} pageCount={pageCountOf(total)} onPage={turnTo} />
    </>
  );
}

/**
 * Two halves fill 98.4% of the row, and space-between makes the remaining 1.6% the gap between
 * them: at 1000 points, two cards of 492 with 16 between. Halves of more than 50% would no longer
 * fit side by side.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 15,
    marginVertical: -8,
  },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  whole: { width: '100%' },
  half: { width: '49.2%' },
});
