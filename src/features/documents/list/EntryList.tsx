/*
 * Draws document entries as rows in a list that can grow, and leaves loading and opening to its
 * callers. The state of the list and its entries together decide whether the page shows rows, an
 * empty message or a failure. Pressing a row hands the whole entry back to the caller, while the
 * payment link below a row goes to the payments page by itself.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { type ComponentProps, Fragment } from 'react';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { GrowingList } from '@/components/lists/GrowingList';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { DocumentEntry } from '@/services/member/documents';
import { TextLink } from '../TextLink';

interface EntryListProps {
  list: Pick<Answered<unknown>, 'state' | 'retry'> & {
    /**
     * Only drives the busy and failed signs of the growing list. It is separate from `state`,
     * which decides about the whole page.
     */
    asked: Answered<unknown>['state'];
    shown: number;
    grow: (rows: number) => void;
  };
  entries: readonly DocumentEntry[] | null | undefined;
  /**
   * If omitted, the number of entries is used: 10 entries without a total count as 10, and no
   * entries at all as 0. A given total of 0 is kept.
   */
  total?: number;
  /**
   * These props are spread after the state and the retry function, so the type must not allow
   * either of those here.
   */
  empty: Pick<ComponentProps<typeof PageState>, 'title' | 'message' | 'action'>;
  onOpen: (entry: DocumentEntry) => void;
}

/** A list of documents with titles and dates. Bills can be paid from here. */
export function EntryList({ list, entries, total, empty, onOpen }: EntryListProps) {
  const texts = useTexts('documentAndForms');
  const { state, retry, asked, shown, grow } = list;
  return (
    <PageState state={listState(state, entries)} onRetry={retry} {...empty}>
      <GrowingList
        items={entries ?? []}
        total={total ?? entries?.length ?? 0}
        first={shown}
        keyOf={({ docId }) => docId}
        renderRow={entry => (
          <Fragment>
            <RowCard>
              <LinkRow
                icon={FileText}
                title={entry.title}
                note={entry.service}
                onPress={() => onOpen(entry)}
              />
            </RowCard>
            {entry.displayPaymentBanner ? (
              <TextLink
                title={texts.paymentButton}
                label={`${texts.paymentButton}, ${entry.title}`}
                onPress={() => NavigationService.navigate('Payments')}
              />
            ) : null}
          </Fragment>
        )}
        onMore={grow}
        busy={asked === 'loading'}
        hasFailed={asked === 'failed'}
      />
    </PageState>
  );
}
