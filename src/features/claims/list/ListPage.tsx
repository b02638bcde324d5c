import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { useKeptScroll } from '@/navigation/useKeptScroll';
import { cardColumns } from '@/themes/metrics';
import type { RecordVariant } from './RecordVariant';

interface ListPageProps {
  name: RecordVariant<never>['name'];
  hideMenu?: boolean;
  scroll: ReturnType<typeof useKeptScroll>;
  /** Search and filter, which stay while the records change. */
  tools: ReactNode;
  state: Answered<unknown>['state'] | 'empty';
  onRetry: () => void;
  /** Clears search and filter. Only set while they hide something. */
  onShowAll?: () => void;
  /** The records. */
  children: ReactNode;
  /** Below the records, or instead of them. It appears after them, so that it doesn't move under a finger. */
  footer?: ReactNode;
}

/** The page of a list of claims, appeals or authorizations. */
export function ListPage(props: ListPageProps) {
  const { name, hideMenu, scroll, tools, state, onRetry, onShowAll, children, footer } = props;
  const texts = useTexts(name);
  const { noneFoundMessage, showAll } = useTexts('claims');
  /** There is nothing to search. */
  const isEmpty = state === 'empty' && !onShowAll;
  const whenEmpty = onShowAll
    ? {
        title: texts.noneFound,
        message: noneFoundMessage,
        action: { title: showAll, onPress: onShowAll },
      }
    : { title: texts.empty, message: texts.emptyMessage };
  return (
    <>
      <AppHeader title={name} hideMenu={hideMenu} />
      <Screen scrolls={false} wide>
        <ScrollView {...scroll.props} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          {isEmpty ? null : tools}
          <PageState state={state} onRetry={onRetry} {...whenEmpty}>
            {children}
          </PageState>
          {state === 'loading' ? null : footer}
        </ScrollView>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: cardColumns,
    alignSelf: 'center',
    paddingVertical: 20,
    gap: 10,
  },
});
